/*
 * Fills a row of icons and amounts with the rewards of a mission and later sends them flying to
 * the inventory. Build creates the icon and amount pairs and hands both arrays to the component.
 * Initialize keeps the mission and must run before AnimateToInventory, which takes its rewards and
 * their count from that kept mission.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Hud.Missions;

/// <summary>The first rewards of a mission, as many as there are icons.</summary>
public sealed class UiAffairsMissionRewards : UiView
{
    Resp.MissionData? m_data;

    [Authored] public UiIcon[] m_rewardIcons = [];
    [Authored] public Text[] m_rewardAmount = [];

    /// <summary>
    /// Zero until Initialize has run, so AnimateToInventory then does nothing. With 3 icons, 5
    /// rewards give 3, while 2 rewards give 2 and the third icon is hidden.
    /// </summary>
    int ShownCount => Math.Min(m_rewardIcons.Length, m_data?.rewards.Count ?? 0);

    /// <param name="size">Of the icons.</param>
    internal static UiAffairsMissionRewards Build(SceneObject row, int count, float size, TextKind text)
    {
        var line = row.Line(Theme.Tight, name: "Rewards");
        var (icons, amounts) = (new UiIcon[count], new Text[count]);
        for (int i = 0; i < count; i++)
        {
            icons[i] = line.GameIcon(size);
            amounts[i] = line.Text("", text, name: "Amount");
        }
        return line.Add<UiAffairsMissionRewards>(r => (r.m_rewardIcons, r.m_rewardAmount) = (icons, amounts));
    }

    public void Initialize(Resp.MissionData mission)
    {
        m_data = mission;
        for (int i = 0; i < m_rewardIcons.Length; i++)
        {
            bool isShown = i < ShownCount;
            m_rewardIcons[i].SceneObject.SetActive(isShown);
            m_rewardAmount[i].SceneObject.SetActive(isShown);
            if (!isShown) continue;
            m_rewardIcons[i].SetReward(mission.rewards[i].category, mission.rewards[i].type);
            m_rewardAmount[i].Value = UiTextTools.FormatResourceValue(mission.rewards[i].amount);
        }
    }

    public void AnimateToInventory(UiItemAnimationController? animator)
    {
        for (int i = 0; i < ShownCount; i++)
        {
            var reward = m_data!.rewards[i];
            // A reward that maps to a resource flies from its amount text, or not at all without
            // an animator. Other rewards are animated by their own icon.
            if (UiEnumHelper.GetResourceTypeFromItem(reward.type) is var resource and not UiResourceType.Invalid)
                animator?.StartAddResourcesAnimation(resource, (int)reward.amount, m_rewardAmount[i].Transform, null, 0);
            else m_rewardIcons[i].AnimateToInventory();
        }
    }
}
