/*
 * Pushes an unboxing overlay built from the chest's rewards and the items data provider, and
 * stores nothing in a model.
 */
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Model.Items;

/// <summary>Shows the player what was in a chest.</summary>
public sealed class ItemsChestUnboxedCommand : ServerChangeCommand
{
    [Inject] public Resp.ChestRewards Rewards { get; set; }
    [Inject] public IItemsDataProvider ItemsDataProvider { get; set; }

    /// <summary>
    /// With no overlay stack the call does nothing, and the rewards are not shown.
    /// </summary>
    protected override void Save() => UiView.OverlayStack?.Push(OverlayType.Unboxing, new UiUnboxingData(Rewards, ItemsDataProvider));
}
