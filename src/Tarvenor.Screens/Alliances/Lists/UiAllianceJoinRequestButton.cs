using Tarvenor.Model.Alliances;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>Joins an open alliance, or applies to one that requires an invitation. Hidden for members of an alliance.</summary>
public sealed class UiAllianceJoinRequestButton : UiAllianceView
{
    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;
    [Authored] public SceneObject m_inviteRequested;

    bool m_isAskingForRequests;

    /// <summary>Raised when the alliance turns out to be disbanded.</summary>
    public event Action? AllianceGone;

    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public AlliancesDataModel AlliancesDataModel { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isPossible = AllianceId != -1 && !Provider.IsPartOfAlliance() && KnowsSentRequests();
        bool isLocked = Provider.IsLocked(AllianceId), hasApplied = isLocked && !Provider.CanRequestJoin(AllianceId);
        m_button.SceneObject.SetActive(isPossible && !hasApplied);
        m_inviteRequested.SetActive(isPossible && hasApplied);
        m_look.Caption!.Value = Localize(isLocked ? "request_invite" : "join_btn");
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceSearchData);
        m_button.SetClickCallback(OnClick);
        m_button.SetOrder(AllianceOrders.MembershipKey);
    }

    /// <summary>Returns false and requests the player's applications if they are not loaded yet. The answer refreshes the button.</summary>
    bool KnowsSentRequests()
    {
        if (AlliancesDataModel.SentInviteRequestsInitiallyRequested) return true;
        if (m_isAskingForRequests) return false;
        m_isAskingForRequests = true;
        AnswerWatch.RunWhenFree(AlliancesService, () =>
        {
            m_isAskingForRequests = false;
            if (!AlliancesDataModel.SentInviteRequestsInitiallyRequested) AlliancesService.ListSentJoinRequests();
        });
        return false;
    }

    bool OnClick(UiButton button)
    {
        int alliance = AllianceId;
        if (GetConflict(Provider.GetAllianceTag(alliance)) is { } conflict)
        {
            MessageBox?.ShowInfo("base.errors.warning", conflict);
            return false;
        }
        return Provider.IsLocked(alliance) ? Orders.RequestInvite(alliance, failed: Refresh) : Orders.Join(alliance, failed: Refresh);

        // The alliance may have become full, closed or disbanded since it was listed.
        void Refresh(AnswerFailure failure)
        {
            if (failure.Kind == AnswerFailureKind.GameError) Orders.LoadDetail(alliance, gone: WhileOpen(() => AllianceGone?.Invoke()));
        }
    }

    /// <summary>The key of the reason why the player cannot become a friend of this alliance now.</summary>
    static string? GetConflict(string tag) =>
        Data.GuardianDataProvider.HasCapturedYourGuardian(tag) ? "base.errors.alliance_cant_join_captured_your_guardian"
        : Data.GuardianDataProvider.HasCapturedTheirGuardian(tag) ? "base.errors.alliance_cant_join_captured_their_guardian"
        : Data.ExtendedMarchDataProvider.HasOutgoingAttackMarchToPlayerOfAlliance(tag) ? "base.errors.alliance_cant_join_attacking_ally"
        : null;
}
