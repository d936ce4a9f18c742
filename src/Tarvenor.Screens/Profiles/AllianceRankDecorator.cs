using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Screens.Alliances;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>The player's rank in his alliance, if he has one.</summary>
public sealed class AllianceRankDecorator : PlayerProfileImageDecorator
{
    [Authored] public UiAllianceRankImage m_rankImage;

    public override void Init(UiPlayerInfo player)
    {
        m_rankImage.SetRank(player.allianceRank);
        m_rankImage.SceneObject.SetActive(player.allianceRank != UiAllianceRank.Invalid);
    }
}
