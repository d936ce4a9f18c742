/*
 * Fills one cell of the reward list. SetReward picks between resource and item, since each has its
 * own source for picture and name, and AnimateToInventory passes the list's extra time on to the
 * icon.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// One reward: its picture, its name, and how much of it.
public sealed class UiRewardListEntry : UiListEntry
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_name;
    [Authored] public PillPart m_amount;

    public void SetReward(Resp.Reward reward)
    {
        if (UiEnumHelper.IsResourceReward(reward))
        {
            var resource = UiEnumHelper.GetResourceTypeFromItem(reward.type);
            m_icon.Set(resource);
            m_name.Value = UiTextTools.GetResourceTypeName(resource);
        }
        else
        {
            // The picture is looked up by the type in upper case, while the name below uses the
            // type as it came.
            m_icon.SetItem(reward.type.ToUpperInvariant());
            m_name.Value = UiTextTools.GetItemName(reward.type);
        }
        m_amount.Show(UiTextTools.FormatResourceValue(reward.amount), Theme.Gold400);
    }

    public void AnimateToInventory(float durationModifier) => m_icon.AnimateToInventory(durationModifier: durationModifier);
}
