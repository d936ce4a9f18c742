using System.Globalization;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A badge with the player's rank in a stage or in the whole event, in the colours of the league.</summary>
public sealed class UiScheduledEventRankElement : UiBehaviour
{
    public enum RankType
    {
        Stage = 0,
        Total = 1,
    }

    const string NO_RANK = "-";

    [Authored] public Text m_rankTotal, m_rankStage;
    /// <summary>The labels of the total rank and of the stage's rank.</summary>
    [Authored] public SceneObject m_totalLook, m_stageLook;
    [Authored] public UiIcon m_iconBackground;
    [Authored] public UiButton m_optionalButton;

    public void SetData(int league, int rank, RankType rankType)
    {
        bool isTotal = rankType == RankType.Total;
        (isTotal ? m_rankTotal : m_rankStage).Value = rank < 1 ? NO_RANK : rank.ToString(CultureInfo.CurrentCulture);
        m_iconBackground.SetScheduledEventLeagueBackground(league);
        m_totalLook.SetActive(isTotal);
        m_stageLook.SetActive(!isTotal);
    }

    public void SetClickCallback(UiButton.CbClick callback) => m_optionalButton.SetClickCallback(callback);
}
