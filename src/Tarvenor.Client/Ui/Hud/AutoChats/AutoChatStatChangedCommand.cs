/*
 * Posts the new value of the highest monster level killed, and only when it has risen; updates of
 * other stats post nothing.
 */
using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Stats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatStatChangedCommand : AutoChatCommand
{
    [Inject] public StatsModel.StatUpdateData Stat { get; set; }

    public override void Execute()
    {
        if (Stat.m_statName == nameof(StatName.HIGHEST_MONSTER_LEVEL_KILLED) && Stat.m_newStatValue > Stat.m_oldStatValue)
            SendAutoMessage(AutoChatConstants.KEY_FIRST_MONSTER_KILL_OF_LEVEL, Plain((long)Stat.m_newStatValue));
    }
}
