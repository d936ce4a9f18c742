/*
 * Provides extension methods that build a ranked row and a line with a player's name, and the
 * column widths that go with them. `RankedRow` uses `PlayerName` for its middle part and passes
 * the finished widgets to a `UiGenericLeaderboardEntry`, which fills them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>Builds the controls that all leaderboards share.</summary>
static class LeaderboardParts
{
    /// <summary>
    /// The player's own place in `LeaderboardsScene` uses the same widths, so a change here keeps
    /// its columns aligned with the rows.
    /// </summary>
    public const float RANK = 64, MARK = 40, SCORE = 200;

    /// <summary>A clickable row. Its content has an object of its own, so that a list can replace it by a hint.</summary>
    public static UiGenericLeaderboardEntry RankedRow(this SceneObject rows)
    {
        var row = rows.Row<Button>(Theme.Row72, "Ranked").SceneObject;
        var content = row.Line(name: "Content").Flexible();
        var rank = content.Text("", Theme.Subtitle, Align.MiddleCenter, "Rank");
        rank.SceneObject.Sized(width: RANK);
        // Trophy and player sign share one box, because the entry never shows both at once.
        var mark = content.Box("Mark").Sized(MARK, MARK);
        var picture = mark.Sign(Sign.Trophy, Theme.Gold400, MARK);
        var own = mark.Sign(Sign.Player, Theme.Gold400, MARK).SceneObject;
        var name = content.PlayerName();
        content.Space();
        var score = content.Text("", Theme.Value, Align.MiddleRight, "Score");
        score.SceneObject.Sized(width: SCORE);
        return row.Add<UiGenericLeaderboardEntry>(entry =>
        {
            entry.m_rankText = rank;
            entry.m_rankImage = picture;
            entry.m_ownRankFlag = own;
            entry.m_playerName = name;
            entry.m_scoreText = score;
            // The button belongs to the row and not to its content, so it remains when the content
            // is replaced.
            entry.m_goToPlayerProfileButton = row.Add<UiButton>();
        });
    }

    /// <summary>
    /// The separator is an object of its own, so that it can be hidden apart from the two texts,
    /// for example without an alliance.
    /// </summary>
    public static UiPlayerName PlayerName(this SceneObject parent)
    {
        var line = parent.Line(2, name: "Player");
        var alliance = line.Text("", Theme.Strong, name: "Alliance");
        var separator = line.Text(" | ", Theme.Strong, name: "Separator").SceneObject;
        var name = line.Text("", Theme.Heading, name: "Name");
        return line.Add<UiPlayerName>(player =>
        {
            player.m_alliance = alliance;
            player.m_separator = separator;
            player.m_name = name;
        });
    }
}
