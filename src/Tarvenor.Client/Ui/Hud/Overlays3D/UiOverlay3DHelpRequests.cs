using System.Globalization;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// Over the embassy: how many members of the alliance wait for help. A press helps them all.
public sealed class UiOverlay3DHelpRequests : UiServerDrivenView
{
    [Inject] public IHelpRequestsService HelpRequestsService { get; set; }

    [Authored] public MarkerPart m_look;
    [Authored] public UiButton m_helpAllButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // none are left when it goes: it goes as it was
        if (Data.HelpRequestsDataProvider.GetIncomingHelpRequestCount() is > 0 and var count) m_look.Show(Sign.Alliance, Theme.Of(Relation.Ally), count.ToString(CultureInfo.CurrentCulture));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_helpAllButton.SetClickCallback(OnHelpAllButtonClicked);
        UpdateEventType(UiLogicEventType.HelpRequestsData | UiLogicEventType.AllianceData | UiLogicEventType.PlayerData);
    }

    bool OnHelpAllButtonClicked(UiButton button)
    {
        HelpRequestsService.AssistAll();
        return true;
    }
}
