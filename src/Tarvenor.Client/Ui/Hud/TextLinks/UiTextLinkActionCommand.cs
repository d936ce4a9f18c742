/*
 * Turns an action id and its string parameters into one signal, dialog or web page. Execute
 * matches id and parameters together, so a case runs only if both fit; anything else leaves the
 * switch without effect. List patterns check the text parameters, and Number checks the numeric
 * ones for map jumps, rallies and the VIP level.
 */
using System.Globalization;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;

namespace Tarvenor.Ui.Hud.TextLinks;

/// <summary>Does what a link in a text leads to. Links may come from other players: one that makes no sense does nothing.</summary>
public sealed class UiTextLinkActionCommand : Command
{
    public const string
        JUMP_TO_ALLIANCE_DIVINE_POWER = "jump_to_alliance_dp", JUMP_TO_MAP_POSITION = "jump_to_map_position",
        OPEN_WEBLINK = "open_weblink", OPEN_GUARDIAN_DETAILS = "open_guardian_details", OPEN_PLAYER_PROFILE = "open_player_profile",
        OPEN_RALLY_ATTACK = "open_rally_attack", OPEN_VIP_LEVEL = "open_vip_level", JUMP_TO_ALLIANCE_BUILDING = "jump_to_alliance_building";

    [Inject] public string ActionId { get; set; }
    [Inject] public string[] Parameters { get; set; }
    [Inject] public UiGoToDivinePowerSignal GoToDivinePowerSignal { get; set; }
    [Inject] public UiGoToMapCoordsSelectEntitySignal GoToMapCoordsSelectEntitySignal { get; set; }
    [Inject] public UiOpenPlayerProfileByNameSignal OpenPlayerProfileSignal { get; set; }
    [Inject] public RallyShowDetailScreenSignal OpenRallyDetailSignal { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IUiLogicData Data { get; set; }

    public override void Execute()
    {
        switch (ActionId, Parameters)
        {
            // The pattern needs a first parameter that is neither null nor empty; further ones are
            // ignored.
            case (JUMP_TO_ALLIANCE_DIVINE_POWER, [{ Length: > 0 } id, ..]):
                GoToDivinePowerSignal.Dispatch(id);
                break;
            case (JUMP_TO_MAP_POSITION, _):
                GoTo(WmEntityType.None);
                break;
            case (JUMP_TO_ALLIANCE_BUILDING, _):
                GoTo(WmEntityType.AllianceBuilding);
                break;
            case (OPEN_WEBLINK, [{ Length: > 0 } address, ..]):
                UiTextTools.OpenWeblink(address);
                break;
            case (OPEN_GUARDIAN_DETAILS, [{ Length: > 0 } id, ..]):
                OpenGuardian(id);
                break;
            case (OPEN_PLAYER_PROFILE, [{ Length: > 0 } name, ..]):
                OpenPlayerProfileSignal.Dispatch(name);
                break;
            // The id is parsed before ExistsRally is asked. If the rally is gone, no case matches
            // and no screen opens.
            case (OPEN_RALLY_ATTACK, _) when Number(0) is { } id && Data.RallyInfoDataProvider.ExistsRally(id):
                OpenRallyDetailSignal.Dispatch(id);
                break;
            case (OPEN_VIP_LEVEL, _) when Number(0) is { } level:
                DialogType.Vip.OpenDialog(new VipContext(VipTabType.VipFeatures, level), closeOthers: true);
                break;
        }
    }

    /// <summary>
    /// Null if the parameter is missing or isn't an int. Only a leading sign is accepted: "-12"
    /// gives -12, but " 12", "1,000" and "3000000000" give null. The invariant culture makes this
    /// independent of the device's language.
    /// </summary>
    int? Number(int index) =>
        index < Parameters.Length && int.TryParse(Parameters[index], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
            ? number : null;

    void GoTo(WmEntityType select)
    {
        // Both coordinates must parse: "120" and "-45" lead to (120, -45), while "120" alone does
        // nothing.
        if (Number(0) is { } x && Number(1) is { } y) GoToMapCoordsSelectEntitySignal.Dispatch(new(x, y), select);
    }

    void OpenGuardian(string id)
    {
        // The dialog gets no context below, so the selection has to be set before it opens. The
        // owner's id comes from PlayerDataProvider, not from the link.
        SelectionModel.SelectedGuardian = new UniqueGuardianStruct(id, Data.PlayerDataProvider.GetId());
        SelectionModel.GuardianDetailVisitSource = UiGuardianDetailVisitSource.EvolveSummonShortcut;
        (Data.FeatureFlagDataProvider.IsCraftingEnabled() ? DialogType.Guardian : DialogType.Guardian3DView).OpenDialog(closeOthers: true);
    }
}
