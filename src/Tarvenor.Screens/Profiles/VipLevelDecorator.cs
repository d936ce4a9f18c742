using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>The VIP level. Players without one have no badge.</summary>
public sealed class VipLevelDecorator : PlayerProfileImageDecorator
{
    [Authored] public Text m_level;

    public override void Init(UiPlayerInfo player)
    {
        m_level.SceneObject.SetActive(player.vipLevel > 0);
        m_level.Value = UiTextTools.GetVipLevelName(player.vipLevel);
    }
}
