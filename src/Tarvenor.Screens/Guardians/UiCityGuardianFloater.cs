/*
 * Shows the city guardian's picture, level, rarity and state, and opens the pit on a click. The
 * listeners last from PostConstruct to PreDestruct, so signals also arrive while the floater is
 * hidden. UpdateGraphics ignores those, and OnEnabled calls it again to catch up when the floater
 * appears.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The floater with the city guardian and its state. A click leads to the pit.</summary>
public sealed class UiCityGuardianFloater : UiFloater
{
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }
    [Inject] public UiSwitchToCityAndGoToSlotSignal SwitchToCityAndGoToSlotSignal { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }

    [Authored] public UiIcon m_icon;
    [Authored] public UiQualityColor m_rarityFrame;
    [Authored] public SceneObject m_capturedOverlay, m_sacrificedOverlay, m_onAMarchOverlay;

    /// <summary>
    /// The provider gives an empty name if there is no city guardian; the floater is then not
    /// enabled.
    /// </summary>
    public override bool IsEnabled() => base.IsEnabled() && Data.GuardianDataProvider.GetCityGuardianName() != "";

    public override bool OnClick(UiButton button)
    {
        base.OnClick(button);
        // Inside the city the building can be opened directly. From elsewhere the city has to be
        // shown first, so that signal takes the slot of the pit instead of its type.
        if (Application.InsideCity) GoToBuildingSignal.Dispatch(UiBuildingType.Pit, UiActionButtonType.BuildingInfo);
        else SwitchToCityAndGoToSlotSignal.Dispatch(Data.BuildingDataProvider.GetSlotId(UiBuildingType.Pit), UiActionButtonType.BuildingInfo);
        return true;
    }

    public void UpdateGraphics()
    {
        var guardians = Data.GuardianDataProvider;
        string guardian = guardians.GetCityGuardianName();
        // Needed for calls that come from signals: there may be no guardian to look up, or the
        // floater may be hidden.
        if (guardian == "" || !IsActiveAndEnabled) return;
        long id = guardians.GetUniqueIdOwn(guardian);
        var state = guardians.GetState(id);
        m_icon.SetGuardian(guardian);
        m_caption!.Value = UiTextTools.Fill("base.label.level_x", guardians.GetLevel(id));
        m_rarityFrame.SetGuardianRarity((int)guardians.GetGuardianRarity(guardian), forceUpdate: true);
        // A captive waiting for its sacrifice still counts as captured: ToBeSacrificed shows this
        // overlay, and only Sacrificed shows the next one.
        m_capturedOverlay.SetActive(state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed);
        m_sacrificedOverlay.SetActive(state == UiGuardianState.Sacrificed);
        // The march is asked for separately from the state, so this overlay does not depend on the
        // other two.
        m_onAMarchOverlay.SetActive(guardians.IsOnMarch(id));
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        GuardiansModelChangedSignal.AddListener(OnGuardiansChanged);
        SceneSwitched.AddListener(UpdateGraphics);          // only then can its picture be found
    }

    protected override void PreDestruct()
    {
        GuardiansModelChangedSignal.RemoveListener(OnGuardiansChanged);
        SceneSwitched.RemoveListener(UpdateGraphics);
        base.PreDestruct();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateGraphics();
    }

    void OnGuardiansChanged()
    {
        // Visibility comes first, because UpdateGraphics does nothing while the floater is
        // inactive.
        UpdateVisibility();
        UpdateGraphics();
    }
}
