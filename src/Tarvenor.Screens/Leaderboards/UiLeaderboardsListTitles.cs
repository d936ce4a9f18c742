/*
 * Keeps the header of the score column in step with the category of the list. The list-changed
 * signal marks the view dirty, and UpdateContent compares the list's category with the one it last
 * handled, then takes the sprite or the text key from the mapping.
 */
using Tarvenor.Model.Leaderboards;
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>The column header that explains the score: an icon if there is one, or else a text.</summary>
public sealed class UiLeaderboardsListTitles : UiServerDrivenView
{
    [Inject] public LeaderboardsDataModelListChangedSignal LeaderboardsDataModelListChangedSignal { get; set; }

    [Authored] public UiLeaderboardsList m_list;
    [Authored] public Text m_valueTitle;
    [Authored] public Image m_imageTitle;
    [Authored] public UiMappingLeaderboardTypeToLeaderboardSetting m_leaderboardSettings;

    UiLeaderboardType m_currentLeaderboardTitleType;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The signal also arrives when more rows load or the context changes, and neither affects
        // the header.
        if (m_list.CurrentLeaderboardType == m_currentLeaderboardTitleType) return;
        m_currentLeaderboardTitleType = m_list.CurrentLeaderboardType;
        var setting = m_leaderboardSettings.GetValue(m_currentLeaderboardTitleType)!;
        // Exactly one of the two is active, depending on whether the setting has a sprite. Only
        // that one is given new content.
        m_imageTitle.SceneObject.SetActive(setting.m_valueTitleSprite != null);
        m_valueTitle.SceneObject.SetActive(setting.m_valueTitleSprite == null);
        if (setting.m_valueTitleSprite != null) m_imageTitle.Sprite = setting.m_valueTitleSprite;
        else m_valueTitle.Value = UiTextTools.Localize(setting.m_valueTitleKey);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        LeaderboardsDataModelListChangedSignal.AddListener(OnListChanged);
    }

    protected override void RemoveListeners()
    {
        LeaderboardsDataModelListChangedSignal.RemoveListener(OnListChanged);
        base.RemoveListeners();
    }

    void OnListChanged(int first, int last) => NotifyDirty();
}
