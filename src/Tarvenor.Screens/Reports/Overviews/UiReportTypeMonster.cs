using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline of a hunt: the beast was killed, wounded or too strong.</summary>
public sealed class UiReportTypeMonster : UiReportOverview
{
    /// <summary>Names the beasts that the first kill of a level unlocks.</summary>
    [Authored] public Text m_monsterFirstKillText;
    [Authored] public UiStyleSwitcher m_style;
    /// <summary>Hidden for the first kill of a level.</summary>
    [Authored] public SceneObject m_genericMonsterMessageText;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ReportData.GetMonster(ReportId, out var monster);
        bool isFirst = Type == UiMailType.MonsterFirstKillReport;
        m_genericMonsterMessageText.SetActive(!isFirst);
        m_monsterFirstKillText.SceneObject.SetActive(isFirst);
        m_style.Disabled = !isFirst && !(monster.isDead && monster.causedDamage > 0);
        m_headline.Value = ReportTexts.Get(isFirst ? "MONSTER_DEAD_FIRST_TIME" : GetHeadlineKey(monster));
        if (isFirst) m_monsterFirstKillText.Value = ReportTexts.Fill(GetFirstKillKey(monster.level), monster.level, monster.level + 1);
    }

    public static string GetHeadlineKey(ReportMonster monster) =>
        monster.causedDamage <= 0 ? "MONSTER_ATTACK_FAILED" : monster.isDead ? "MONSTER_DEAD" : "MONSTER_ALIVE";

    static string GetFirstKillKey(int level) =>
        level < Data.MonsterDataProvider.GetMaxMonsterLevel() ? "firstmonsterkilltext" : "firstmonsterkilltext_maxlevel";
}
