using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// One beast in the selector.
// STAND-IN(guardians): on the guardian screen the button also shows the state of the player's own guardian.
public sealed class StrategicMapBeastsButton : Component
{
    const float SELECTED_SCALE = 1.2f;

    [Authored] public UiButton m_button;
    [Authored] public StrategicMapBeastMarker m_face;
    [Authored] public SceneObject m_selectionFrame;

    public int Rarity { get; private set; }

    public void Initialize(string beastId, int rarity, Action<string> clicked)
    {
        Name = beastId;
        Rarity = rarity;
        SceneObject.SetActive(true);
        m_face.Show(beastId, rarity);
        m_button.SetClickCallback(_ =>
        {
            clicked(beastId);
            return true;
        });
    }

    public void SetSelected(bool selected)
    {
        m_selectionFrame.SetActive(selected);
        m_face.Transform.LocalScale = new(selected ? SELECTED_SCALE : 1);
    }
}
