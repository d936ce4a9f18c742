/*
 * Lets the player choose one beast from a row of buttons and passes the choice to a callback. Init
 * clones the template for each beast and selects one of them. A click and that first selection
 * both go through OnBeastSelection, which updates the strip with MoveBeastSelection and then
 * reports. Other code can call MoveBeastSelection to change the strip silently, but only with the
 * id of a beast that has a button.
 */
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>A strip of all beasts, one of them chosen, with its name above.</summary>
public sealed class StrategicMapBeastsSelector : Component
{
    public delegate void BeastSelectedDelegate(string beastId, int rarity);

    readonly Dictionary<string, StrategicMapBeastsButton> m_buttons = [];

    [Authored] public StrategicMapBeastsButton m_beastButtonTemplate;
    [Authored] public Text? m_header;
    [Authored] public UiQualityColor? m_headerQualityColor;
    [Authored] public ScrollView m_scrollRect;

    BeastSelectedDelegate m_beastSelectionCallback;
    bool m_isSelectionSnapToView;

    /// <summary>Selects the default beast, or the first one if that has no button, and reports it like a click.</summary>
    public void Init(
        IStartupDataProvider startupData, BeastSelectedDelegate selected, bool excludeNotHuntables, string defaultSelectedBeastId, bool isSelectionSnapToView)
    {
        m_beastSelectionCallback = selected;
        m_isSelectionSnapToView = isSelectionSnapToView;
        foreach (var id in startupData.GetGuardianIds().Where(id => !excludeNotHuntables || startupData.IsHuntable(id)))
        {
            var button = m_buttons[id] = Life.Clone(m_beastButtonTemplate.SceneObject, m_scrollRect.Content).Get<StrategicMapBeastsButton>()!;
            // A negative rarity is raised to 0, so -1 becomes 0.
            button.Initialize(id, Math.Max(0, (int)startupData.GetStaticGuardianDataById(id)!.rarity), OnBeastSelection);
        }
        // The callback runs before Init returns, so its receiver must be ready by then. Without
        // any buttons nothing is selected or reported.
        if (m_buttons.Count > 0) OnBeastSelection(m_buttons.ContainsKey(defaultSelectedBeastId) ? defaultSelectedBeastId : m_buttons.Keys.First());
    }

    public void Show(bool show) => SceneObject.SetActive(show);

    /// <summary>Shows what has become of the player's own guardians.</summary>
    public void UpdateStates()
    {
        foreach (var button in m_buttons.Values) button.UpdateState();
    }

    /// <summary>Selects a beast without reporting it.</summary>
    public void MoveBeastSelection(string beastId)
    {
        foreach (var (id, button) in m_buttons) button.SetSelected(id == beastId);
        m_header?.Value = UiTextTools.GetGuardianName(beastId) ?? "";
        m_headerQualityColor?.SetQuality(m_buttons[beastId].Rarity, forceUpdate: true);
        if (!m_isSelectionSnapToView) return;
        // Buttons cloned just before, as in Init, have no final place until the layout is done,
        // and scrolling needs that place.
        Layouts.CompleteNow();
        m_scrollRect.Show(m_buttons[beastId].SceneObject.Rect!);
    }

    void OnBeastSelection(string beastId)
    {
        MoveBeastSelection(beastId);
        m_beastSelectionCallback(beastId, m_buttons[beastId].Rarity);
    }
}
