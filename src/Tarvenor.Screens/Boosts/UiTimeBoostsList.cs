using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Boosts;

/// The kinds of boosts that there are items for.
public sealed class UiTimeBoostsList : UiList
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        foreach (var category in Enum.GetValues<UiBoostCategory>())
            if (category != UiBoostCategory.INVALID && Data.ItemsDataProvider.IsAnyStaticBoostItemDataAvailableForCategory(category))
                ((UiTimeBoostListEntry)AddEntry()).Initialize(category);
        EndRefill();
    }
}
