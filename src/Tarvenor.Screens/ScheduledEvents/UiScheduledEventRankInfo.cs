/*
 * Fills a line with league icon, points and rank badge. SetData passes league and rank on to the
 * rank element, and setting ClickHandler gives the line's button and the badge the same callback.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Ui.Screens.ScheduledEvents.UiScheduledEventRankElement;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The player's league, points and rank in one line.</summary>
public sealed class UiScheduledEventRankInfo : UiBehaviour
{
    [Authored] public UiIcon m_leagueIcon;
    [Authored] public Text m_points;
    [Authored] public UiScheduledEventRankElement m_rankElement;
    [Authored] public UiButton m_button;

    public UiButton.CbClick ClickHandler
    {
        set
        {
            m_button.SetClickCallback(value);
            m_rankElement.SetClickCallback(value);      // the badge covers half of the line
        }
    }

    public void SetData(int league, long points, int rank, RankType rankType)
    {
        m_leagueIcon.SetScheduledEventLeague(league);
        // Negative points are shown as 0. The rank is passed on unchanged, since the rank element
        // itself shows a dash for ranks below 1.
        m_points.Value = UiTextTools.Fill("base.scheduled_event.reward_tier_points",
            UiTextTools.FormatValueWithDigitGrouping(Math.Max(0, points), asIncrement: false));
        m_rankElement.SetData(league, rank, rankType);
    }
}
