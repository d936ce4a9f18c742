/*
 * Holds the topics in the order in which their tabs appear and derives the names of scenes and
 * texts from the enum member: Beasts gives "Page.QuickGuideBeasts" and
 * "base.quick_guide.tab_Beasts". Renaming a member of QuickGuideTabType therefore changes these
 * names too, and the scene and the texts must follow.
 */
namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>One topic of the quick guide. Its page and texts are named after its type.</summary>
public sealed record TabInformation(QuickGuideTabType TabType, string Icon, bool HasTip = false)
{
    public static readonly TabInformation[] All =
    [
        new(QuickGuideTabType.Map, "action/m_map"),
        new(QuickGuideTabType.Resources, "action/m_watchtowerModeFarmingGrounds"),
        new(QuickGuideTabType.Beasts, "action/m_watchtowerModeMonsters", HasTip: true),
        new(QuickGuideTabType.Shrines, "resource/m_worship", HasTip: true),
        new(QuickGuideTabType.Cities, "action/m_city"),
        new(QuickGuideTabType.Dungeons, "action/m_watchtowerModeDungeons", HasTip: true),
    ];

    public string SceneName => $"Page.QuickGuide{TabType}";
    public string TabNameLocaKey => $"base.quick_guide.tab_{TabType}";
    public string TextLocaKey => $"base.quick_guide.text_{TabType}";
    public string GuardianTipLocaKey => HasTip ? $"base.quick_guide.tip_{TabType}" : "";
}
