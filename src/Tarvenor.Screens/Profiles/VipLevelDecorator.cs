using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Profiles;

/// The VIP level. Players without one have no badge.
public sealed class VipLevelDecorator : PlayerProfileImageDecorator
{
    [Authored] public PillPart m_level;

    public override void Init(UiPlayerInfo player) => m_level.Show(player.vipLevel > 0 ? UiTextTools.FormatVipLevel(player.vipLevel) : "", Theme.Gold700);
}
