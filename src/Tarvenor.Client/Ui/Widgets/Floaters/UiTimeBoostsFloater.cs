/*
 * Shows the shortest remaining time of the active boosts, or a title if none is active.
 * UpdateContent works this out anew at every tick and modifier change, so no end time is stored.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>Opens the time boosts, and shows when the first active one ends.</summary>
public sealed class UiTimeBoostsFloater : UiOpenDialogFloater
{
    /// <summary>
    /// INVALID is left out because it is no category to ask the provider about.
    /// </summary>
    static readonly UiBoostCategory[] s_categories = [.. Enum.GetValues<UiBoostCategory>().Where(category => category != UiBoostCategory.INVALID)];

    /// <summary>Selected while a boost is active.</summary>
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    public UiTimeBoostsFloater() => m_dialogType = DialogType.TimeBoosts;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // MaxValue means that no active boost has been found. Boosts with 900 and 300 seconds left
        // bring it down to 300, and that is the time shown.
        int first = int.MaxValue;
        foreach (var category in s_categories)
            if (Data.ModifierDataProvider.IsAnyBoostItemActive(category))
                first = Math.Min(first, Data.ModifierDataProvider.GetRemainingSecondsOfActiveBoostItem(category));
        bool isActive = first != int.MaxValue;
        m_styleSwitcher.Selected = isActive;
        m_caption!.Value = isActive ? UiTextTools.FormatRemainingTime(first, twoParts: true) : UiTextTools.Localize("base.title.TimeBoosts");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ModifiersData | UiLogicEventType.OneSecondUpdate);
    }
}
