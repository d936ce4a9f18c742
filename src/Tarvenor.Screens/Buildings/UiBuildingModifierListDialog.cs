/*
 * Fills the level table by asking a builder for a view model and handing that model to the header
 * row and to the list. AddListeners notes how the dialog was opened and sets the building. Each
 * content update then picks the builder, for the selected alliance building or for a city
 * building. When there is no builder, the texts and rows stay as they were.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The level table of the selected building. The current level is highlighted and scrolled into view.</summary>
public sealed class UiBuildingModifierListDialog : UiBuildingDialog
{
    [Authored] public Text m_headline, m_description;
    /// <summary>The header row.</summary>
    [Authored] public LevelCells m_heads;
    [Authored] public UiBuildingModifierList m_list;

    /// <summary>False for a player who has come back from another screen.</summary>
    bool m_isOpenedAnew;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (GetBuilder()?.GetViewModel() is not { } model) return;
        (m_headline.Value, m_description.Value) = (model.Headline, model.Description);
        m_dialog.SetTopBarTitle(model.Headline, localize: false);
        m_heads.EnableColumns(model);
        m_heads.Show(UiTextTools.Localize("base.label.level"), model.Effect1Headline, model.Effect2Headline,
            model.ProductionHeadline, UiTextTools.Localize("base.label.power"));
        // Both conditions are needed to scroll. m_isOpenedAnew keeps its value while the dialog is
        // open, so an update without WasDirty refills the rows but leaves the scroll position
        // alone.
        m_list.SetViewModel(model, reveal: m_isOpenedAnew && updateType.HasFlag(UiLogicEventType.WasDirty));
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
        // A missing DialogManager gives null, which counts as opened anew. The value is set before
        // SetBuildingType, so that an update caused by that call already sees it.
        m_isOpenedAnew = DialogManager?.GoingBack != true;
        SetBuildingType(SelectionModel.BuildingType, SelectionModel.BuildingLevel + 1, SelectionModel.BuildingSlotId);
    }

    IUiModifierInfoViewModelBuilder? GetBuilder()
    {
        if (m_dialog.LocalContext is UiModifierListInfoDialogContext { ModifierListInfoType: UiModifierListInfoType.AllianceBuilding })
            return SelectionModel.SelectedAllianceBuilding is { } building
                ? new UiAllianceBuildingModifierEntryViewModelBuilder(Data.AllianceBuildingsDataProvider, building)
                : null;
        // The level is read from the slot, not taken from the target level set in AddListeners,
        // which is one higher.
        return BuildingType == UiBuildingType.Invalid
            ? null
            : new UiBuildingModifierEntryViewModelBuilder(Data, BuildingType, Data.BuildingDataProvider.GetLevel(SlotId));
    }
}
