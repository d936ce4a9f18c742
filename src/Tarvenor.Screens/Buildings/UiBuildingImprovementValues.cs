using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Lists the effects of a building, or the changes of its next level.</summary>
public sealed class UiBuildingImprovementValues : UiBehaviour
{
    static readonly List<LevelEffect> s_effects = [];

    readonly List<StatPart> m_rows = [];

    /// <summary>The first row and the template of the others.</summary>
    [Authored] public StatPart m_row;

    /// <summary>Shows the changes of the next level.</summary>
    public void UpdateValues(int currentLevel, UiBuildingType type)
    {
        LevelEffect.Collect(s_effects, UiView.Data.BuildingDataProvider, type, currentLevel);
        ShowEffects();
    }

    /// <summary>Shows the effects of a level.</summary>
    public void UpdatePresentValues(int level, UiBuildingType type)
    {
        LevelEffect.CollectPresent(s_effects, UiView.Data.BuildingDataProvider, type, level);
        ShowEffects();
    }

    void ShowEffects()
    {
        SceneObject.SetActive(s_effects.Count > 0);
        if (m_rows.Count == 0) m_rows.Add(m_row);
        while (m_rows.Count < s_effects.Count)
        {
            m_rows.Add(CloneScenode(m_row));
            m_rows[^1].Get<UiBoostStyleBehaviour>()!.Enabled = true;    // a window that is just opening enables only what it has had before
        }
        for (int i = 0; i < m_rows.Count; i++)
        {
            m_rows[i].SceneObject.SetActive(i < s_effects.Count);
            if (i < s_effects.Count) Show(m_rows[i], s_effects[i]);
        }
    }

    static void Show(StatPart row, LevelEffect effect)
    {
        row.Label.Value = effect.Name;
        row.Picture!.Sprite = Art.Glyph(effect.Icon);
        row.ShowNew(effect.Now, effect.Next);
        row.Get<UiBoostStyleBehaviour>()!.ForceBoostSource(effect.Boost);
    }
}
