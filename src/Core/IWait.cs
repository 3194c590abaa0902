namespace Velkora.Core;

/// <summary>Anything that a routine can wait for. The routine resumes in the first frame in which this is done.</summary>
public interface IWait
{
    bool IsDone { get; }
}
