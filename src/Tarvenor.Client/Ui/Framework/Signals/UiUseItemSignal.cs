namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Uses an item on what the inventory is open for. Owned ones are named by their entry and an amount;
/// -1 buys the item of that type and uses it at once.
/// The action, if there is one, is called when the server has used the item.</summary>
public sealed class UiUseItemSignal : Signal<long, string, int, Action?>
{
    public void Dispatch(long ownedItemId, string buyableItemId, int amount) => Dispatch(ownedItemId, buyableItemId, amount, null);
}
