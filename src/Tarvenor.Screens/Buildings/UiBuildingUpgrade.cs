/*
 * Draws the step from a building's present level to the next and leaves price, restriction and
 * start buttons to m_offer. SetBuilding reads type and level from the slot and sets the level
 * above as the target, from which CurrentLevel is derived. Content updates redraw the panel, or
 * set the building again when its level has changed. An instant finish comes back through the
 * offer's event, which leaves the dialog and steps up the requirements stack. The guardian teaser
 * is decided last, because it depends on the room that is left.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Shows the effects, cost and requirements of a building's next level, and starts the upgrade.
/// It follows the building selected in the city.</summary>
public sealed class UiBuildingUpgrade : UiBuildingDialog
{
    [Inject] public UiStepDownRequirementsStackSignal StepDownRequirementsStackSignal { get; set; }
    [Inject] public UiStepUpRequirementsStackSignal StepUpRequirementsStackSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelected { get; set; }

    [Authored] public Text m_headline, m_currentLevel, m_nextLevel;
    [Authored] public Image m_picture;
    [Authored] public SceneObject m_levelContainer;
    [Authored] public UiBuildingImprovementValues m_improvementValues;
    [Authored] public UiBuildingOffer m_offer;
    [Authored] public UiButton m_showModifierlistButton;
    /// <summary>Shown while resources are missing, if there is room for it.</summary>
    [Authored] public UiLegendaryGuardianTeaser m_guardianTeaser;
    [Authored] public string m_teaseredGuardianId = "MONSTER_HEALER_PHOENIX";

    /// <summary>
    /// The result of the last Offer call. While true, the teaser remains wanted even if the
    /// resources now suffice.
    /// </summary>
    bool m_showsTeaser;

    /// <summary>
    /// SetBuilding stores the next level as the target, so a target of 5 means that the building
    /// stands at 4.
    /// </summary>
    int CurrentLevel => TargetLevel - 1;

    /// <summary>Some buildings improve and cost so much that the panel is full without it.</summary>
    bool HasRoomForTeaser
    {
        get
        {
            // The texts and rows may just have changed, so the layout must be completed before its
            // height is measured.
            Layouts.CompleteNow();
            // The panel is found as the grandparent of the teaser, so moving the teaser in the
            // hierarchy changes what is measured.
            var panel = (RectTransform)m_guardianTeaser.Transform.Parent!.Parent!;
            // A visible teaser is already part of the preferred height and must not be counted
            // twice. If the content takes 700, the hidden teaser needs 120 and the parent has 800,
            // the sum of 820 is too much. With a parent of 850 it fits, and once shown it is
            // measured as 820 + 0.
            float needed = m_guardianTeaser.SceneObject.ActiveSelf ? 0 : Theme.Gap + TeaserParts.HEIGHT;
            return Layouts.Preferred(panel, Axis.Vertical) + needed <= ((RectTransform)panel.Parent!).Size.Y;
        }
    }

    public void SetBuilding(int slotId) => SetBuildingType(Data.BuildingDataProvider.GetType(slotId), Data.BuildingDataProvider.GetLevel(slotId) + 1, slotId);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The building has reached another level than the one drawn. If the slot reports 5 while
        // CurrentLevel is 4, SetBuilding moves the target to 6, and the return avoids drawing
        // figures for the old level.
        if (updateType.HasFlag(UiLogicEventType.BuildingData) && Data.BuildingDataProvider.GetLevel(SlotId) != CurrentLevel)
        {
            SetBuilding(SlotId);
            return;
        }
        UpdateLevels();
        m_improvementValues.UpdateValues(CurrentLevel, BuildingType);
        m_offer.Show(BuildingType, TargetLevel, SlotId);
        m_showModifierlistButton.SceneObject.SetActive(LevelList.Tells(BuildingType));
        // Must stay after the other updates, because the free height depends on what they have
        // shown or hidden.
        UpdateGuardianTeaser(Data.BuildingRestrictionProvider.GetBuildRestriction(BuildingType, CurrentLevel));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_offer.FinishedAtOnce += OnFinishedAtOnce;
        m_offer.m_gotoRequirementButton.SetClickCallback(OnBtGoToRequirement);
        m_showModifierlistButton.SetClickCallback(LevelList.Open);
        // The one-second update lets cost, restriction and teaser follow changes that come without
        // a building event.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        PointOfInterestSelected.AddListener(OnPointOfInterestSelected);
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.UpgradeBuilding;
        SetBuilding(SelectionModel.BuildingSlotId);
    }

    protected override void RemoveListeners()
    {
        if (ActionBar is { SelectedAction: UiActionButtonType.UpgradeBuilding } bar) bar.SelectedAction = UiActionButtonType.Invalid;
        PointOfInterestSelected.RemoveListener(OnPointOfInterestSelected);
        // Forgets the teaser, so that the next opening decides again from the missing resources.
        m_showsTeaser = false;
        base.RemoveListeners();
    }

    /// <summary>Once shown, it stays until the panel closes or needs the room.</summary>
    void UpdateGuardianTeaser(UiBuildingRestriction restriction)
    {
        bool isWanted = m_showsTeaser
            || restriction.HasFlag(UiBuildingRestriction.NotEnoughResources) && !restriction.HasFlag(UiBuildingRestriction.MaxLevelReached);
        // HasRoomForTeaser comes second because it forces a layout pass, which is skipped when the
        // teaser isn't wanted.
        m_showsTeaser = m_guardianTeaser.Offer(m_teaseredGuardianId, isWanted && HasRoomForTeaser);
    }

    void UpdateLevels()
    {
        m_headline.Value = UiTextTools.Fill("base.ui.upgrade_building_headline", UiTextTools.GetBuildingName(BuildingType));
        m_picture.Sprite = Art.Icon($"building/{BuildingType}");
        m_currentLevel.Value = UiTextTools.Fill("base.label.level_x", CurrentLevel);
        m_nextLevel.Value = UiTextTools.Fill("base.label.level_x", TargetLevel);
        // With a maximum of 10, the level container shows at level 9 and is hidden at 10.
        m_levelContainer.SetActive(CurrentLevel < Data.BuildingDataProvider.GetMaxLevel(BuildingType));
    }

    void OnFinishedAtOnce(int slot)
    {
        // The response may come late. Without these checks GoBack could leave a different dialog,
        // or the stack could step up for a building that is no longer selected. A missing
        // DialogManager also ends here.
        if (slot != SelectionModel.BuildingSlotId || DialogManager?.GetCurrentDialogType() != DialogType.Upgrade) return;
        DialogManager.GoBack();
        StepUpRequirementsStackSignal.Dispatch();
    }

    bool OnBtGoToRequirement(UiButton button)
    {
        StepDownRequirementsStackSignal.Dispatch();
        return true;
    }

    /// <summary>An empty place opens its own panel, from which the way back leads here.</summary>
    void OnPointOfInterestSelected()
    {
        if (SelectionModel.BuildingType != UiBuildingType.Invalid) SetBuilding(SelectionModel.BuildingSlotId);
        else if (!SelectionModel.IsValidSlot) DialogManager?.CloseCurrent(DialogType.Upgrade);
    }
}
