using Velkora.Game.Events;

namespace Velkora.Game.Ui;

partial class CoinSpawner
{
    static int PiggyCapacity => PiggyBankStatus.Instance.capacity;
}
