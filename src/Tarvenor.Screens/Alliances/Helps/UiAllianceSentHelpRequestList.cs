using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// What the player has asked help for.
public sealed class UiAllianceSentHelpRequestList : UiList
{
    /// Tells how to ask, while there is no request.
    [Authored] public SceneObject m_hint;

    [Inject] public HelpRequestsModel HelpRequestModel { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        foreach (var request in HelpRequestModel.GetSent().Values)
            if (request is { type: not HelpRequestType_INVALID, invalidated: false }) ((UiAllianceSentHelpRequestEntry)AddEntry()).Initialize(request);
        EndRefill();
        m_hint.SetActive(GetEntryCount() == 0);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.HelpRequestsData);
    }
}
