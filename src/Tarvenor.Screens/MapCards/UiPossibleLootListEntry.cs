/*
 * Shows a reward in an item slot and keeps its name for the tooltip, which OnFirstFrame attaches
 * to the button.
 */
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>One possible reward. Its tooltip names it.</summary>
public sealed class UiPossibleLootListEntry : UiListEntry
{
    [Authored] public UiItemSlot m_itemSlot;
    [Authored] public UiButton m_button;

    string m_name = "";

    public void SetReward(Resp.Reward reward)
    {
        m_itemSlot.SetReward(reward.category, reward.type, (int)reward.amount);
        m_name = UiEnumHelper.IsResourceReward(reward) ? UiTextTools.GetNameForResourceItem(reward.type) : UiTextTools.GetItemName(reward.type);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The callback reads m_name when it runs, not when it is attached, so a later SetReward
        // changes the tooltip without attaching it again.
        TooltipTrigger.AddTo(m_button, () => ToolTip?.Open(m_name, UiTextTools.Localize("base.map.possible_loot"), null, null, localize: false));
    }
}
