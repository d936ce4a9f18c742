using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Tutorial;

/// <summary>Tells the server how far the player is with the tutorial, and takes in what comes next.</summary>
public sealed class TutorialService : TvService, ITutorialService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.TutorialState)];

    readonly Req.TutorialStepFinished m_stepFinishedRequest = new();
    readonly Req.TutorialBlockClientTrigger m_triggerRequest = new();

    public TutorialService() => AllowedConcurrentMethods = ["stepFinished", "clientBlockTrigger"];

    [Inject] public TutorialResponseReceivedSignal TutorialResponseReceivedSignal { get; set; }

    public override string ServiceName => "tutorial";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>Sent again if it gets lost, because the server may hear it twice, and would otherwise have the player repeat the whole block.</summary>
    public void StepFinished(string stepId)
    {
        m_stepFinishedRequest.stepId = stepId;
        Ask("stepFinished", m_stepFinishedRequest);
    }

    public void BlockTriggered(string blockId)
    {
        m_triggerRequest.blockId = blockId;
        SendRequest("clientBlockTrigger", m_triggerRequest);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.TutorialState state) TutorialResponseReceivedSignal.Dispatch(state);
    }
}
