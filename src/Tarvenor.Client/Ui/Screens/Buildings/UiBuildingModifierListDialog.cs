/*
 * Shows the level table of the chosen building. AddListeners takes the building from the
 * selection, and each UpdateContent builds a new model and gives it to the headlines and the list.
 * Both use the columns of that one model, which keeps them aligned.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// Lists what each level of the chosen building brings. The present one is marked and in sight.
public sealed class UiBuildingModifierListDialog : UiBuildingDialog
{
    [Authored] public Text m_headline, m_description;
    /// The headlines of the columns.
    [Authored] public LevelCells m_heads;
    [Authored] public UiBuildingModifierList m_list;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (BuildingType == UiBuildingType.Invalid) return;
        var model = new UiBuildingModifierEntryViewModelBuilder(Data, BuildingType, Data.BuildingDataProvider.GetLevel(SlotId)).GetViewModel();
        (m_headline.Value, m_description.Value) = (model.Headline, model.Description);
        m_heads.Show(UiTextTools.Localize("base.label.level"), [.. model.Columns.Select(column => column.Headline)], UiTextTools.Localize("base.label.power"), model.Columns);
        m_list.SetViewModel(model);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_dialog.EnableBackButton(static _ => true, useBackImage: true);
        UpdateEventType(UiLogicEventType.BuildingData | UiLogicEventType.ModifiersData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // The second argument is the target level, hence the 1 added. UpdateContent asks the
        // provider for the present level instead, so the mark follows a finished upgrade.
        SetBuildingType(SelectionModel.BuildingType, SelectionModel.BuildingLevel + 1, SelectionModel.BuildingSlotId);
    }
}
