using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

/// <summary>The icon of an offer on the home screen.</summary>
public abstract class OfferIcon : AnimatedHomeIcon
{
    protected abstract bool IsOffered { get; }

    public void Setup() => Object.Active = IsOffered;
}
