using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>One beast in the selector.</summary>
public sealed class StrategicMapBeastsButton : Component
{
    [Authored] public UiButton m_button;
    /// <summary>Not needed where the state overlay shows the beast.</summary>
    [Authored] public StrategicMapBeastMarker? m_face;
    /// <summary>On the guardian screen, the card of the player's own guardian of the kind.</summary>
    [Authored] public UiGuardianDecorator? m_stateOverlay;
    [Authored] public SceneObject m_selectionFrame;
    [Authored] public Transform m_scaled;
    [Authored] public float m_selectedScale = 1.2f;

    public int Rarity { get; private set; }

    public void Initialize(string beastId, int rarity, Action<string> clicked)
    {
        Name = beastId;
        Rarity = rarity;
        SceneObject.SetActive(true);
        m_face?.Show(beastId, rarity);
        UpdateState();
        m_button.SetClickCallback(_ =>
        {
            clicked(beastId);
            return true;
        });
    }

    public void UpdateState() => m_stateOverlay?.Apply(Name, UiView.Data.PlayerDataProvider.GetId());

    public void SetSelected(bool selected)
    {
        m_selectionFrame.SetActive(selected);
        m_scaled.LocalScale = new(selected ? m_selectedScale : 1);
    }
}
