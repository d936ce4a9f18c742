/*
 * Shows the building held by the selection model and refreshes whenever a signal or a subscribed
 * event marks the panel as dirty. UpdateContent fills the layout, then the restriction, and then
 * the top bar. The type and level are read from the selection on each use and not stored, so
 * handlers need only call NotifyDirty. UpdateTopBarResourceByBuilding is static because
 * UiBuildingDialog uses it for its own dialog as well.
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
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The information panel of the selected building: its effects, what restricts it, and its actions.</summary>
public class UiBuildingInfo : UiServerDrivenView
{
    /// <summary>
    /// The restrictions that the banner explains. Others are masked out, so PalaceLevelNotReached
    /// together with NotEnoughResources leaves only the first.
    /// </summary>
    const UiBuildingRestriction TOLD = PalaceLevelNotReached | IsMandatory | IsLocked;

    /// <summary>
    /// Shared by all callers of the top bar method and filled anew by each call, so its content
    /// must not be kept for later.
    /// </summary>
    static readonly Construction s_data = new();

    [Inject] public UiBuildingSelectedSignal BuildingSelected { get; set; }
    [Inject] public UiSelectedBuildingChangedSignal SelectedBuildingChanged { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuilding { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_headline, m_level, m_buildingText;
    [Authored] public Image m_picture;
    [Authored] public UiBuildingImprovementValues m_values;
    [Authored] public SceneObject m_valuesContainer;
    [Authored] public BannerPart m_restriction;
    [Authored] public UiButton m_btShowModifierlist, m_btGoToPalace, m_btJoinAlliance;
    /// <summary>Shown only for the palace.</summary>
    [Authored] public UiPalaceInfo? m_palaceContent;

    protected static UiBuildingType BuildingType => SelectionModel.BuildingType;
    protected static int BuildingLevel => SelectionModel.BuildingLevel;
    /// <summary>
    /// The "or" belongs to the pattern and binds before the "&amp;&amp;", so the alliance check
    /// applies to the marketplace as well as to the alliance hall.
    /// </summary>
    static bool NeedsAlliance => BuildingType is UiBuildingType.Marketplace or UiBuildingType.AllianceHall && !Data.PlayerDataProvider.InAlliance();

    /// <summary>Shows the building's name and the resources of a level's price in the top bar.
    /// During an upgrade it shows those of the level after that.</summary>
    public static void UpdateTopBarResourceByBuilding(UiDialog dialog, UiBuildingType type, int level)
    {
        // Looks at the selected slot. For a level 3 building being upgraded, UpdateContent passes
        // 4 and the costs of level 5 are read.
        if (Data.BuildingDataProvider.GetNonIdleSlots().Contains(SelectionModel.BuildingSlotId)) level++;
        Data.BuildingDataProvider.GetCreationCost(type, level, s_data);
        bool takesWorship = type is UiBuildingType.TempleOfWar or UiBuildingType.TempleOfProtection or UiBuildingType.TempleOfWealth;
        // Has to stand between GetCreationCost, which fills the costs, and
        // GetRequiredResourceTypes, which reads them.
        if (takesWorship) s_data.SetUmodifiedCost(UiResourceType.Worship, 0);
        // Judged by the selection and not by the type argument: in UiBuildingCreate a type may be
        // chosen while the place is still empty, and the title is then the build label.
        bool isEmptyPlace = BuildingType == UiBuildingType.Invalid;
        dialog.SetTopBarTitle(isEmptyPlace ? UiTextTools.Localize("base.label.build") : UiTextTools.GetBuildingName(type), localize: false);
        dialog.SetTopBarResources([.. s_data.GetRequiredResourceTypes()]);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // After a deselection there is nothing to describe, so the old content stays untouched.
        if (BuildingType == UiBuildingType.Invalid) return;
        UpdateLayout();
        UpdateRestriction();
        // An exact comparison, not a flag test: a tick alone skips the top bar, but a tick
        // combined with BuildingData updates it.
        if (updateType != UiLogicEventType.OneSecondUpdate) UpdateTopBarResourceByBuilding(m_dialog, BuildingType, BuildingLevel + 1);
    }

    /// <summary>
    /// Runs only with a valid building type, since UpdateContent returns before it otherwise. An
    /// override that leaves out the base call must fill the headline, values and buttons itself.
    /// </summary>
    protected virtual void UpdateLayout()
    {
        m_headline.Value = UiTextTools.GetBuildingName(BuildingType);
        m_level.Value = UiTextTools.Fill("base.label.level_x", BuildingLevel);
        m_picture.Sprite = Art.Icon($"building/{BuildingType}");
        m_buildingText.Value = UiTextTools.GetBuildingInfoDialogDescription(BuildingType);
        m_values.UpdatePresentValues(BuildingLevel, BuildingType);
        // The palace part may be null, in which case nothing is switched.
        m_palaceContent?.SceneObject.SetActive(BuildingType == UiBuildingType.Palace);
        m_btShowModifierlist.SceneObject.SetActive(LevelList.Tells(BuildingType));
        m_btJoinAlliance.SceneObject.SetActive(NeedsAlliance);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_dialog.NeverLeadsBack = true;
        m_dialog.EnableBackButton(OnBtClose, useBackImage: false);
        m_btShowModifierlist.SetClickCallback(LevelList.Open);
        m_btGoToPalace.SetClickCallback(OnBtGoToPalace);
        m_btJoinAlliance.SetClickCallback(OnBtJoinAlliance);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData | UiLogicEventType.ModifiersData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        BuildingSelected.AddListener(OnBuildingSelected);
        SelectedBuildingChanged.AddListener(OnSelectedBuildingChanged);
        // Marks the information action as the selected one, if there is an action bar.
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.BuildingInfo;
    }

    protected override void RemoveListeners()
    {
        SelectedBuildingChanged.RemoveListener(OnSelectedBuildingChanged);
        BuildingSelected.RemoveListener(OnBuildingSelected);
        base.RemoveListeners();
    }

    /// <summary>A locked building has no level and no effects yet, so the panel shows what unlocks it.</summary>
    void UpdateRestriction()
    {
        bool isLocked = Data.BuildingDataProvider.IsLocked(BuildingType);
        m_level.SceneObject.SetActive(!isLocked);
        m_valuesContainer.SetActive(!isLocked);
        // An unlocked building gets None here, which hides both the banner and the palace button.
        var restriction = isLocked ? Data.BuildingRestrictionProvider.GetBuildRestriction(BuildingType, BuildingLevel) & TOLD : None;
        m_restriction.SceneObject.SetActive(restriction != None);
        m_btGoToPalace.SceneObject.SetActive(restriction.HasFlag(PalaceLevelNotReached));
        // The visibility of the banner and the button is set before this return, so nothing from a
        // building shown earlier remains.
        if (restriction == None) return;
        string hint = UiTextTools.Fill("base.buildings.hint_yours_has_level", Data.BuildingDataProvider.GetPalaceLevel());
        m_restriction.Show("symbol/lock", Theme.Warning, UiTextTools.GetBuildingRestrictionText(restriction, BuildingType, 0), hint);
    }

    /// <summary>The panel stays open if the next building has the same one.</summary>
    void OnBuildingSelected(int slot, BuildingPickMode pickMode) => NotifyDirty();
    /// <summary>
    /// The slot is not needed, because the update reads the selection model.
    /// </summary>
    void OnSelectedBuildingChanged(int slotId) => NotifyDirty();

    bool OnBtGoToPalace(UiButton button)
    {
        GoToBuilding.Dispatch(UiBuildingType.Palace, UiActionButtonType.UpgradeBuilding);
        return true;
    }

    /// <summary>
    /// Without a dialog manager the result is false, the same as for a dialog that did not open.
    /// </summary>
    static bool OnBtJoinAlliance(UiButton button) =>
        DialogManager?.OpenWithParameters(DialogType.Alliances, null, closeOthers: true, overrideAddToHistory: false) ?? false;

    /// <summary>Deselects the building, which closes the panel.</summary>
    static bool OnBtClose(UiButton button)
    {
        SelectionModel.Deselect();
        return false;
    }
}
