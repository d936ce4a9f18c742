/*
 * Holds the latest PlayerInfo from the server and tells the rest of the client when it changes.
 * Update swaps the whole object and recycles the old one, while UpdatePower changes a single field
 * in place and has its own signal. Leaving an alliance also empties the models that hold alliance
 * data. m_vipWasActive remembers the VIP state of the last Update, so that the periodic check can
 * notice an expiry.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Model.Players;

/// <summary>The player's own data: name, alliance, power, palace, VIP.</summary>
public sealed class PlayerModel : TvModel
{
    /// <summary>
    /// Set by each Update and cleared by CheckIfVipStateChanged, so one expiry is announced once.
    /// </summary>
    bool m_vipWasActive;

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public HelpRequestsModel HelpRequestsModel { get; set; }
    [Inject] public DivinePowersModel DivinePowersModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public PlayerModelChangedSignal PlayerModelChangedSignal { get; set; }
    [Inject] public PlayerPowerChangedSignal PlayerPowerChangedSignal { get; set; }
    [Inject] public VipLevelUpSignal VipLevelUpSignal { get; set; }

    /// <summary>Null before the player's state has arrived.</summary>
    public Shr.PlayerInfo? PlayerInfo { get; private set; }
    public int AllianceId => PlayerInfo?.alliance?.id ?? 0;
    public bool HasAlliance => AllianceId > 0;
    public bool IsInOnboarding => PlayerInfo?.tutorialStatus == Shr.PlayerTutorialStatus.PlayerTutorialStatus_ONBOARDING;
    public int VipLevel => PlayerInfo?.vipLevel ?? 0;
    /// <summary>
    /// Without PlayerInfo the comparison with null yields false.
    /// </summary>
    public bool IsVipActive => PlayerInfo?.vipActiveUntil > ServerTimeModel.CurrentTime;

    /// <summary>A level that the player reached while away comes as a flag.</summary>
    public void Initialize(Shr.PlayerInfo playerInfo, bool vipLevelUp)
    {
        // The first Update has no old level to compare with and so announces no level-up; that is
        // why the flag is needed.
        Update(playerInfo);
        if (vipLevelUp) VipLevelUpSignal.Dispatch();
    }

    public void Update(Shr.PlayerInfo playerInfo)
    {
        var old = PlayerInfo;
        // Copied now, because old is recycled before the levels are compared.
        int? oldVipLevel = old?.vipLevel;
        if (old?.alliance != null && playerInfo.alliance == null) ForgetAlliance();
        PlayerInfo = playerInfo;
        // The same instance may be passed in again; recycling it would give away the object just
        // stored.
        if (old != null && old != playerInfo) RecycleResponseObject(old);
        m_vipWasActive = IsVipActive;
        PlayerModelChangedSignal.Dispatch();
        // Going from 0 to 1 passes and dispatches; the first load, an unchanged level or a drop to
        // 0 ends here.
        if (oldVipLevel == null || oldVipLevel == playerInfo.vipLevel || playerInfo.vipLevel < 1) return;
        // The dialog that greets a new VIP asks for the first reward itself.
        if (playerInfo.vipLevel == 1) StateModel.LastVipLoginStreakRequestTime = -1;
        VipLevelUpSignal.Dispatch();
    }

    public void UpdatePower(Shr.PlayerPower power)
    {
        if (PlayerInfo != null && PlayerInfo.power != power.power)
        {
            PlayerInfo.power = power.power;
            PlayerPowerChangedSignal.Dispatch();
        }
        // Recycled even if the power is equal or no PlayerInfo exists yet, so the caller must not
        // keep it.
        RecycleResponseObject(power);
    }

    /// <summary>Called once a second, because the server does not report that VIP has expired.</summary>
    public void CheckIfVipStateChanged()
    {
        if (!m_vipWasActive || IsVipActive) return;
        m_vipWasActive = false;
        PlayerModelChangedSignal.Dispatch();
    }

    void ForgetAlliance()
    {
        RallyModel.Clear();
        HelpRequestsModel.ClearIncomingRequests();
        DivinePowersModel.ClearAllianceDivinePowers(true);
    }
}
