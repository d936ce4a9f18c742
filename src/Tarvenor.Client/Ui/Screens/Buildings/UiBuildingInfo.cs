/*
 * Fills the info panel from the building that SelectionModel holds. UpdateContent writes
 * everything anew; it is asked for by the one-second tick, by building data and by a change of the
 * selection. A locked building shows the reason for the lock in place of its values and its
 * storage bar. The back button clears the selection.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Framework.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// Tells about the chosen building: what it does, how much room is left for what it makes, and what can be done with it.
public sealed class UiBuildingInfo : UiServerDrivenView
{
    /// <summary>
    /// The restrictions that explain a lock. Others are masked out: PalaceLevelNotReached together
    /// with NotEnoughResources leaves only PalaceLevelNotReached.
    /// </summary>
    const UiBuildingRestriction TOLD = PalaceLevelNotReached | IsMandatory | IsLocked;

    [Inject] public UiSelectedBuildingChangedSignal SelectedBuildingChanged { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_headline, m_level, m_buildingText;
    [Authored] public Image m_picture;
    [Authored] public UiBuildingImprovementValues m_values;
    [Authored] public SceneObject m_valuesContainer;
    [Authored] public BarPart m_totalStorage;
    [Authored] public BannerPart m_restriction;

    /// <summary>
    /// Read from the selection at each use, so the view keeps no copy that could fall behind.
    /// </summary>
    static UiBuildingType BuildingType => SelectionModel.BuildingType;
    static int BuildingLevel => SelectionModel.BuildingLevel;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // With nothing chosen there is no type to ask the providers about, so the panel keeps what
        // it shows.
        if (BuildingType == UiBuildingType.Invalid) return;
        m_headline.Value = UiTextTools.GetBuildingName(BuildingType);
        m_level.Value = UiTextTools.Fill("base.label.level_x", BuildingLevel);
        m_picture.Sprite = Art.Icon($"building/{BuildingType}");
        m_buildingText.Value = UiTextTools.GetBuildingInfoDialogDescription(BuildingType);
        bool isLocked = Data.BuildingDataProvider.IsLocked(BuildingType);
        m_valuesContainer.SetActive(!isLocked);
        if (!isLocked) m_values.UpdatePresentValues(BuildingLevel, BuildingType);
        // Invalid stands for no resource and makes UpdateStorage hide the bar, which covers locked
        // buildings too.
        UpdateStorage(isLocked ? UiResourceType.Invalid : Data.BuildingDataProvider.GetProducedResource(BuildingType, BuildingLevel, 0));
        UpdateRestriction(isLocked);
        // The top bar shows the cost of the next level, which need not be worked out on each tick.
        // The test is for equality, so an update that joins the tick with another flag still
        // refreshes it. At level 4 this passes 5, and BuildingTopBar makes it 6 if the slot is
        // already at work.
        if (updateType != UiLogicEventType.OneSecondUpdate) BuildingTopBar.Update(m_dialog, BuildingType, BuildingLevel + 1);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_dialog.EnableBackButton(OnBtClose, useBackImage: false);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SelectedBuildingChanged.AddListener(OnSelectedBuildingChanged);
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.BuildingInfo;
    }

    protected override void RemoveListeners()
    {
        SelectedBuildingChanged.RemoveListener(OnSelectedBuildingChanged);
        base.RemoveListeners();
    }

    /// Production stops when the stores are full.
    void UpdateStorage(UiResourceType resource)
    {
        m_totalStorage.SceneObject.SetActive(resource != UiResourceType.Invalid);
        if (resource == UiResourceType.Invalid) return;
        double stock = Data.CityResourcesDataProvider.GetValue(resource), most = Data.CityResourcesDataProvider.GetMaximum(resource);
        // Compares before the fraction is cut: 999.6 of 1000 is still producing, though the
        // caption is given 999.
        string state = UiTextTools.Localize(stock >= most ? "base.buildings.STOPPED" : "base.buildings.PRODUCING");
        m_totalStorage.Value = Rules.Share.Of(stock, most);
        m_totalStorage.Caption!.Value = $"{state}: {UiTextTools.FormatTotalResourceAmount((long)stock)} / {UiTextTools.FormatTotalResourceAmount((long)most)}";
    }

    void UpdateRestriction(bool isLocked)
    {
        // A building that is not locked gets None, which hides the banner even if something else
        // stands in the way of its next level.
        var restriction = isLocked ? Data.BuildingRestrictionProvider.GetBuildRestriction(BuildingType, BuildingLevel) & TOLD : None;
        m_restriction.SceneObject.SetActive(restriction != None);
        if (restriction == None) return;
        string hint = UiTextTools.Fill("base.buildings.hint_yours_has_level", Data.BuildingDataProvider.GetPalaceLevel());
        m_restriction.Show("symbol/lock", Theme.Warning, UiTextTools.GetBuildingRestrictionText(restriction, BuildingType, 0), hint);
    }

    /// <summary>
    /// The slot is not needed, because UpdateContent reads the building from the selection.
    /// </summary>
    void OnSelectedBuildingChanged(int slotId) => NotifyDirty();

    /// Lets go of the building, which closes the panel.
    static bool OnBtClose(UiButton button)
    {
        SelectionModel.NotifyScenodePicked(null, BuildingPickMode.OpenDefaultDialog);
        return true;
    }
}
