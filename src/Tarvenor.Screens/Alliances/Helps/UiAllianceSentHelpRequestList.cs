/*
 * Rebuilds the rows from the model's sent requests whenever help request data changes. Each valid
 * request gets an entry, which fills itself in Initialize.
 */
using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>The player's own help requests.</summary>
public sealed class UiAllianceSentHelpRequestList : UiList
{
    /// <summary>Explains how to ask for help. Shown while there are no requests.</summary>
    [Authored] public SceneObject m_hint;

    [Inject] public HelpRequestsModel HelpRequestModel { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        // Requests that are invalidated or have the INVALID type get no row, so the hint can
        // appear although the model still holds some.
        foreach (var request in HelpRequestModel.GetSent().Values)
            if (request is { type: not HelpRequestType_INVALID, invalidated: false }) ((UiAllianceSentHelpRequestEntry)AddEntry()).Initialize(request);
        EndRefill();
        // Counts the rows after the refill, not the model's requests.
        m_hint.SetActive(GetEntryCount() == 0);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.HelpRequestsData);
    }
}
