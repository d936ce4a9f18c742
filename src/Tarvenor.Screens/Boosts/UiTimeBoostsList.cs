/*
 * Refills the list on every content update, in the order of the enum's values, with one entry per
 * category that has static item data, leaving out INVALID.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Boosts;

/// <summary>Lists the kinds of boosts for which items exist.</summary>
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
