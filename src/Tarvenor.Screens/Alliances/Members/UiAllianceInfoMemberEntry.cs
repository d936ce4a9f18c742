using Tarvenor.Model.Alliances;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// A member of an alliance, or a player who wants to join the own one and can be answered here.
public sealed class UiAllianceInfoMemberEntry : UiListEntry
{
    // STAND-IN(alliances): the way to the player's profile.
    [Authored] public Text m_name, m_power;
    [Authored] public FacePart m_profileImage;
    [Authored] public UiAllianceRankImage? m_rankImage;
    [Authored] public Text? m_rank;
    [Authored] public UiButton? m_btAccept, m_btDecline;

    IAlliancePlayerData? m_data;

    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public AllianceApplicationAcceptedSignal ApplicationAcceptedSignal { get; set; }

    public long PlayerOrJoinRequestId => m_data?.Id ?? -1;

    public void Initialize(IAlliancePlayerData player)
    {
        m_data = player;
        m_name.Value = ForeignText.Clean(player.Name);
        m_power.Value = UiTextTools.FormatValueWithDigitGrouping(player.Power, asIncrement: false);
        m_profileImage.Show($"avatar_{player.Avatar}", Theme.Of(Relation.Neutral));
        m_rankImage?.SetRank(player.Rank);
        m_rank?.Value = UiTextTools.GetAllianceRank(player.Rank);
        m_btAccept?.SetOrder(AllianceOrders.KeyOfRequest(player.Id));
        m_btDecline?.SetOrder(AllianceOrders.KeyOfRequest(player.Id));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btAccept?.SetClickCallback(_ => Accept());
        m_btDecline?.SetClickCallback(_ => Orders.AnswerRequest(PlayerOrJoinRequestId, accept: false));
    }

    /// The row may show another player by the time the answer comes.
    bool Accept()
    {
        string name = m_data!.Name;
        return Orders.AnswerRequest(m_data.Id, accept: true, done: () => ApplicationAcceptedSignal.Dispatch(name));
    }
}
