/*
 * Fills the labels of one leaderboard line. Set writes the whole line and leaves the score to
 * SetScore, which can also be called alone when only the score has changed.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>A rank, a name and a score in one colour.</summary>
public sealed class UiLeaderboardEntryNameScore : Component
{
    [Authored] public Text m_rank, m_score;
    [Authored] public UiPlayerName m_playerName;

    public void Set(int rank, string name, long score, Color fontColor, string allianceTag, bool hideScoreIfNull)
    {
        m_playerName.Set(ForeignText.Clean(allianceTag), ForeignText.Clean(name));
        foreach (var text in (Text[])[m_playerName.m_alliance, m_playerName.m_name, m_score]) text.Color = fontColor;
        m_rank.Value = UiTextTools.FormatValueWithDigitGrouping(rank, asIncrement: false);
        SetScore(score, hideScoreIfNull);
    }

    public void SetScore(long score, bool hideScoreIfNull)
    {
        // Only a score of 0 together with hideScoreIfNull hides the label. A 0 without the flag is
        // shown, and so is any other score.
        m_score.SceneObject.SetActive(score != 0 || !hideScoreIfNull);
        m_score.Value = UiTextTools.FormatValueWithDigitGrouping(score, asIncrement: false);
    }
}
