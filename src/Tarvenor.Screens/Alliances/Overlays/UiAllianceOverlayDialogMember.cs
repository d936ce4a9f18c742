using Tarvenor.Frame.Orders;
using Tarvenor.Model.Alliances;
using Tarvenor.Rules;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>A question about the selected member. It closes if he leaves the alliance meanwhile.</summary>
public abstract class UiAllianceOverlayDialogMember : UiAllianceOverlayDialog
{
    [Authored] public Text m_playerName;

    /// <summary>Compared with the name at the opening, because the members may not be loaded yet.</summary>
    protected override bool IsObsolete => base.IsObsolete || m_playerName.Value != "" && SelectedMemberName == "";

    protected override OrderKey? Order => AllianceOrders.KeyOfMember(SelectedMemberId);

    protected override void AddListeners()
    {
        base.AddListeners();
        m_playerName.Value = ForeignText.Clean(SelectedMemberName);
    }
}
