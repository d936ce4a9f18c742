/*
 * Builds the questions that come before steps with lasting effect and leaves the step itself to
 * the caller's callback. The building questions take their subject from SelectionModel, so the
 * building must be selected when they are called; the world questions get a name instead. Apart
 * from the city building, which calls ShowDialog directly, they go through Confirm, which joins a
 * common prefix to the short keys. Texts with filled-in values are finished here, so the dialog is
 * told not to localise them.
 */
using Tarvenor.Ui.Framework.Wording;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Questions before a building is torn down, a garrison is withdrawn or the player changes to another world.</summary>
public sealed partial class UiMessageBoxManager
{
    const string BUILDINGS_DECONSTRUCT_QUESTION = "base.buildings.deconstructquestion";
    const string BUILDINGS_AB_DEMOLISH_CITADEL_WARNING = "base.alliance_buildings.demolish_confirmation_citadel_warning";
    /// <summary>
    /// Confirm puts a dot between prefix and key, so these must not end in one: WORLDS with
    /// "switch_world_confirmation" becomes "base.multiworld.switch_world_confirmation".
    /// </summary>
    const string ALLIANCE_BUILDINGS = "base.alliance_buildings", WORLDS = "base.multiworld";

    public void ShowDestroySelectedBuilding(Callback callbackConfirm, Callback? callbackCancel)
    {
        string name = UiTextTools.GetBuildingName(SelectionModel.BuildingType);
        // Depends on type and level, so both are read from the same selection as the name above.
        long seconds = Data.BuildingDataProvider.GetDestructionDurationSecs(SelectionModel.BuildingType, SelectionModel.BuildingLevel);
        string message = UiTextTools.Fill("base.buildings.tear_down_question", name, SelectionModel.BuildingLevel,
            UiTextTools.FormatDurationTotalHours(seconds));
        ShowDialog(name, message, "", "", callbackConfirm, callbackCancel, negative: true, localize: false);
    }

    public void ShowDemolishSelectedAllianceBuilding(Callback callbackConfirm)
    {
        // Without a selected alliance building the type is Invalid, and the question is still
        // shown, with whatever name belongs to that type.
        var type = SelectionModel.SelectedAllianceBuilding?.Type ?? AllianceBuildingType.Invalid;
        string message = UiTextTools.Fill(BUILDINGS_DECONSTRUCT_QUESTION, UiTextTools.GetAllianceBuildingName(type));
        if (type == AllianceBuildingType.Citadel) message += $"\n\n{UiTextTools.Localize(BUILDINGS_AB_DEMOLISH_CITADEL_WARNING)}";
        // The message goes in as finished text, whereas title and button go in as keys without
        // their prefix.
        Confirm(ALLIANCE_BUILDINGS, "demolish_confirmation_dialog_title", message, "demolish_confirmation_dialog_button", callbackConfirm);
    }

    public void ShowAbandonMarchAllianceBuilding(Callback callbackConfirm) => Confirm(ALLIANCE_BUILDINGS, "disband_confirmation_dialog_title",
        UiTextTools.Localize(ALLIANCE_BUILDINGS, "disband_confirmation_dialog_description", true), "disband_confirmation_dialog_button", callbackConfirm);

    /// <summary>
    /// The world's name is filled into the headline only; the description is the same for each
    /// world.
    /// </summary>
    public void ShowConfirmWorldSwitch(string worldName, Callback callbackConfirm) => Confirm(WORLDS, "switch_world_confirmation",
        UiTextTools.Localize(WORLDS, "switch_world_confirmation_description", true), "switch_world_confirmation_ok", callbackConfirm, worldName);

    public void ShowConfirmWorldStartNewWorld(string worldName, Callback callbackConfirm) => Confirm(WORLDS, "start_new_world_confirmation",
        UiTextTools.Localize(WORLDS, "start_new_world_confirmation_description", true), "start_new_world_confirmation_ok", callbackConfirm, worldName);

    /// <param name="message">Finished.</param>
    /// <param name="name">Filled into the headline.</param>
    void Confirm(string prefix, string headlineKey, string message, string buttonKey, Callback confirmed, string name = "") => ShowDialog(
        UiTextTools.Fill($"{prefix}.{headlineKey}", name), message, $"{prefix}.{buttonKey}", "", confirmed, null, negative: true, localize: false);
}
