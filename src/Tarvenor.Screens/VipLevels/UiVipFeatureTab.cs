/*
 * Keeps one number, the left level, and derives the right one as the next. Opening the tab and
 * clicking an arrow both assign LeftLevel, whose setter limits the value and then refreshes
 * arrows, titles and both lists.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Compares a VIP level with the next one.</summary>
public sealed class UiVipFeatureTab : UiView
{
    const int PLAYERS_LEVEL = -1;

    [Authored] public UiButton m_leftButton, m_rightButton;
    [Authored] public Text m_leftLevelText, m_rightLevelText;
    [Authored] public UiComparableVipFeatureList m_leftFeatureList, m_rightFeatureList;

    int m_leftLevel = 1;

    public int LeftLevel
    {
        get => m_leftLevel;
        set
        {
            // Leaves room for the right level: with a maximum of 10 the left one ranges from 1 to
            // 9, so a player at 10 sees 9 beside 10. The inner Max keeps the upper bound at 1 or
            // more, since Math.Clamp throws if it is below the lower one.
            m_leftLevel = Math.Clamp(value, 1, Math.Max(1, Data.VipDataProvider.GetMaxVipLevel() - 1));
            NotifyChanged();
        }
    }

    public int RightLevel => m_leftLevel + 1;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_leftButton.SetClickCallback(OnArrow);
        m_rightButton.SetClickCallback(OnArrow);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        int level = (LocalContext as VipContext)?.m_levelToShow ?? PLAYERS_LEVEL;
        LeftLevel = level == PLAYERS_LEVEL ? Data.PlayerDataProvider.GetVipLevel() : level;
    }

    bool OnArrow(UiButton button)
    {
        LeftLevel += button == m_leftButton ? -1 : 1;
        return true;
    }

    void NotifyChanged()
    {
        m_leftButton.SceneObject.SetActive(LeftLevel > 1);
        m_rightButton.SceneObject.SetActive(RightLevel < Data.VipDataProvider.GetMaxVipLevel());
        (m_leftLevelText.Value, m_rightLevelText.Value) = (UiTextTools.GetVipLevelName(LeftLevel), UiTextTools.GetVipLevelName(RightLevel));
        // The left list also shows what the right level brings first, as locked rows.
        m_leftFeatureList.SetData(LeftLevel, showLocked: true);
        m_rightFeatureList.SetData(RightLevel, showLocked: false);
    }
}
