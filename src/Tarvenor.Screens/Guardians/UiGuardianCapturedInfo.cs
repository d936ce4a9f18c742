/*
 * Shows the player who holds the player's own guardian, and leads to that player's city.
 * UpdateContent picks the texts from the guardian's state and from whether the captor may
 * sacrifice it, while the one-second signal keeps the countdown current. MarchAndRescue takes the
 * city from MinimalCityInfoModel or requests it first, and then jumps there on the map. The button
 * and the request share the key from KeyOf.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The player's own guardian in captivity: who holds it, for how long, and the way to its rescue.</summary>
public sealed class UiGuardianCapturedInfo : UiSelectedGuardianInfo
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ICityService CityService { get; set; }
    [Inject] public MinimalCityInfoModel MinimalCityInfoModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public MapJump MapJump { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }

    [Authored] public UiButton m_marchAndRescueBtn;
    [Authored] public UiOpenPlayerProfileButton m_openProfileBtn;
    [Authored] public Text m_captor, m_timerTitle, m_timeUntilRelease;
    /// <summary>What may happen before the time is up.</summary>
    [Authored] public Text m_description;
    /// <summary>Hidden when the time is up.</summary>
    [Authored] public SceneObject m_timer;

    /// <summary>
    /// The or belongs to the pattern, so IsOwn is required for both states.
    /// </summary>
    public override bool ShouldShow() => IsOwn && State is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var captor = Guardians.GetCaptor(UniqueId);
        m_captor.Value = UiTextTools.FormatPlayerName(captor, withAllianceTag: true);
        m_openProfileBtn.PlayerId = captor.id;
        // Here the captive is the player's own, yet the rule is asked about the captor.
        bool isWaiting = State == UiGuardianState.Captured, isAllowed = StartupDataModel.AllowsSacrifice(captor);
        m_timerTitle.Value = UiTextTools.Localize(
            !isWaiting ? "base.guardians.Release_in"
            : isAllowed ? "base.guardians.captor_preparing_sacrifice"
            : "base.guardians.Remaining_imprisonment_time");
        // The description speaks of what can happen after the wait, so it stays hidden while the
        // state is Captured, although its text is filled in either way.
        m_description.SceneObject.SetActive(!isWaiting);
        m_description.Value = UiTextTools.Localize(isAllowed ? "base.guardians.Ready_to_sacrifice" : "base.guardians.release_anytime");
        // Must be the key that MarchAndRescue sends with, so that the button belongs to that
        // request. The captor's id is part of it, hence the renewal on each update.
        m_marchAndRescueBtn.SetOrder(KeyOf(captor.id));
        UpdateTimer();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_marchAndRescueBtn.SetClickCallback(MarchAndRescue);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OneSecondPassedSignal.AddListener(UpdateTimer);
    }

    protected override void RemoveListeners()
    {
        OneSecondPassedSignal.RemoveListener(UpdateTimer);
        base.RemoveListeners();
    }

    static OrderKey KeyOf(int captorId) => new("rescue", captorId);

    void UpdateTimer()
    {
        int remaining = Guardians.GetRemainingTime(UniqueId);
        // Zero seconds still count as running; the row disappears only below zero.
        m_timer.SetActive(remaining >= 0);
        m_timeUntilRelease.Value = UiTextTools.FormatRemainingTime(remaining, twoParts: true);
    }

    /// <summary>Leads to the captor's city on the map, where the player can march against it.</summary>
    bool MarchAndRescue(UiButton button)
    {
        int captor = Guardians.GetCaptor(UniqueId).id;
        // A city that is already known needs no request, so the jump happens at once.
        if (MinimalCityInfoModel.GetByPlayerId(captor) is { } known)
        {
            JumpToCity(known);
            return true;
        }
        // The answer can arrive after the player has moved on. The model is updated in any case,
        // but the map jumps only if a city came back, the panel is still active and the guardian
        // selected now has the same captor. Picking a guardian held by someone else in the
        // meantime therefore cancels the jump.
        return Sender.Send<Resp.MinimalCityInfo>(KeyOf(captor), CityService, () => CityService.MinimalCityInfoRequest(captor), city =>
        {
            MinimalCityInfoModel.Update(captor, city);
            if (city != null && IsActiveAndEnabled && Guardians.GetCaptor(UniqueId).id == captor) JumpToCity(city);
        });
    }

    void JumpToCity(Resp.MinimalCityInfo city) =>
        MapJump.Run(AutomatedTaskManagerModel.CreateJumpToEntityAndSelectEntitySequence(WmEntityType.City, city.id));
}
