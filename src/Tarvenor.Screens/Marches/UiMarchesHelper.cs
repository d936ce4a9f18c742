/*
 * Turns march types and enum values into localized words, and types into the state of a building
 * icon. Each public Localize maps its enum to a short key and hands it to the private overload for
 * strings, which adds the common prefix. GetHeadline also asks the incoming reports, since the
 * type alone does not tell whose march it is. Nothing is stored, and values without a case fall
 * back to a default instead of throwing.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>The words with which lists describe marches.</summary>
public static class UiMarchesHelper
{
    public static string GetValueUnknown() => Localize("value_unknown");

    public static string Localize(UiMarchesHeadline headline) => Localize(headline switch
    {
        UiMarchesHeadline.PendingRallyAttack => "type_pending_rally_attack",
        UiMarchesHeadline.PendingRallySupport => "type_pending_rally_support",
        UiMarchesHeadline.IncomingAttack => "type_incoming_attack",
        UiMarchesHeadline.ReturningGuardian => "type_returning_guardian",
        _ => "type_unknown",
    });

    /// <summary>
    /// Waiting has no case of its own and shares the default, so a new label without a case would
    /// read as waiting.
    /// </summary>
    public static string Localize(UiMarchesProgressLabel label) => Localize(label switch
    {
        UiMarchesProgressLabel.Arriving => "label_arriving",
        UiMarchesProgressLabel.Returning => "label_returning",
        UiMarchesProgressLabel.Loading => "label_load",
        UiMarchesProgressLabel.Constructing => "label_constructing",
        UiMarchesProgressLabel.Repairing => "label_repairing",
        UiMarchesProgressLabel.Destructing => "label_destructing",
        UiMarchesProgressLabel.Garrison => "label_garrison",
        _ => "label_waiting",
    });

    /// <summary>
    /// Destination is served by the default.
    /// </summary>
    public static string Localize(UiMarchesDestinationLabel label) => Localize(label switch
    {
        UiMarchesDestinationLabel.Location => "label_location",
        UiMarchesDestinationLabel.Attacker => "label_attacker",
        UiMarchesDestinationLabel.Partner => "label_partner",
        _ => "label_destination",
    });

    /// <summary>The headline for the type of a march, except that an attack on the player and a freed guardian have their own.</summary>
    public static string GetHeadline(long marchId, WmMarchType type)
    {
        var reports = UiView.Data.IncomingReportsDataProvider;
        // The attack is tested first, so its headline wins over that of any type. For the rest, an
        // id missing from the reports makes the march the player's own, which selects the wording.
        return reports.IsIncomingAttack(marchId) ? Localize(UiMarchesHeadline.IncomingAttack)
            : type == WmMarchType.ReturningGuardian ? Localize(UiMarchesHeadline.ReturningGuardian)
            : UiTextTools.GetMarchHeadline(MapDataMarch.ConvertMarchType(type), isOwn: !reports.HasCurrentId(marchId));
    }

    /// <summary>For work at a building of the alliance.</summary>
    public static UiMarchesProgressLabel GetAllianceBuildingProgressLabel(UiMarchType type) => type switch
    {
        UiMarchType.Construct => UiMarchesProgressLabel.Constructing,
        UiMarchType.Garrison => UiMarchesProgressLabel.Garrison,
        UiMarchType.Destruct => UiMarchesProgressLabel.Destructing,
        UiMarchType.Repair => UiMarchesProgressLabel.Repairing,
        _ => UiMarchesProgressLabel.Waiting,
    };

    /// <summary>
    /// Covers the same four types as the progress label above; a new kind of work needs a case in
    /// both. Other types show the plain active building, where the label says waiting.
    /// </summary>
    public static AllianceBuildingUiState GetAllianceBuildingStateForMarchIcon(UiMarchType type) => type switch
    {
        UiMarchType.Construct => AllianceBuildingUiState.Constructing,
        UiMarchType.Garrison => AllianceBuildingUiState.ActiveStateGarrisoned,
        UiMarchType.Destruct => AllianceBuildingUiState.DestructingState,
        UiMarchType.Repair => AllianceBuildingUiState.Repairing,
        _ => AllianceBuildingUiState.ActiveState,
    };

    /// <summary>
    /// The key "label_load" becomes "base.affairs.label_load".
    /// </summary>
    static string Localize(string key) => UiTextTools.Localize($"base.affairs.{key}");
}
