using Tarvenor.Core;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// <summary>A bonus that a building gives.</summary>
public sealed record BoostEntryViewModel
{
    const string LOCKED_FORMAT = "{0}\n\n{1}\n";

    public string Value { get; init; } = "";
    public string Text { get; init; } = "";
    public UiModifierTarget Modifier { get; init; }
    /// <summary>The building is not finished or was conquered, or its level is too low.</summary>
    public bool IsLocked { get; init; }
    public bool IsLockedByLevel { get; init; }
    /// <summary>The building's level from which the bonus counts.</summary>
    public int UnlockLevel { get; init; }
    public AllianceBuildingModifierType ModifierType { get; init; }

    public void OnTooltipOpen()
    {
        string body = UiTextTools.GetModifierTargetDescription(Modifier);
        if (IsLockedByLevel) body = StringFormat.Format(LOCKED_FORMAT, body, GetUnlockLevelText());
        UiView.ToolTip?.Open(UiTextTools.GetModifierTargetName(Modifier), body, GetModifierFooter(), null, null, localize: false);
    }

    string GetUnlockLevelText() => UiTextTools.Fill("base.tooltips.alliance_territory_modifier_description_required_unlock_level", UnlockLevel);
    string GetModifierFooter() =>
        ModifierType == AllianceBuildingModifierType.Territory ? UiTextTools.Localize("base.tooltips.alliance_territory_modifier_footer") : "";
}
