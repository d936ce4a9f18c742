using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Helps;

/// <summary>The requests of members whom the player can still help.</summary>
public sealed class UiAllianceHelpRequestList : UiList
{
    [Authored] public UiClearAllButton m_helpAllButton;
    [Authored] public SceneObject m_emptyInfo;

    [Inject] public HelpRequestsModel HelpRequestModel { get; set; }
    [Inject] public IHelpRequestsService HelpRequestService { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        foreach (var (id, request) in HelpRequestModel.GetIncoming())
            if (Data.HelpRequestsDataProvider.CanHelp(id)) ((UiAllianceHelpRequestEntry)AddEntry()).Initialize(request);
        EndRefill();
        m_emptyInfo.SetActive(GetEntryCount() == 0);
        m_helpAllButton.SceneObject.SetActive(GetEntryCount() > 0);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.HelpRequestsData);
    }

    /// <summary>Only this list listens to these signals: the player's own requests are in the other list of the page.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        HelpRequestService.ListSent();
    }
}
