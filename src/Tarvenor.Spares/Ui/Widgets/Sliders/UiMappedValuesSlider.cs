/*
 * Uses the slider's position as an index into m_mappedValues. The buttons only move the slider;
 * its Changed event then reaches OnIndexChanged, which raises OnValueChanged, so dragging and
 * clicking share one path. Slider and buttons are connected only while the component is enabled.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Sliders;

/// <summary>A slider over a table of values, with buttons for the previous and the next one.</summary>
public class UiMappedValuesSlider : UiView
{
    [Authored] public Slider m_slider;
    [Authored] public float[] m_mappedValues = [];
    [Authored] public UiButton m_prevButton, m_nextButton;

    /// <summary>Raised with the step and its value.</summary>
    public event Action<int, float>? OnValueChanged;

    /// <summary>
    /// Gives 0 for an index outside the table, which includes an empty table.
    /// </summary>
    public float GetCurrentValue() => m_mappedValues.ElementAtOrDefault((int)m_slider.Value);
    public bool OnPrevClicked(UiButton button) => Step(-1);
    public bool OnNextClicked(UiButton button) => Step(1);

    protected override void OnWake()
    {
        base.OnWake();
        m_slider.WholeNumbers = true;
        // Five values give the range 0 to 4, and an empty table 0 to 0. The range is taken once,
        // so exchanging the table later does not adjust it.
        m_slider.SetRange(0, Math.Max(0, m_mappedValues.Length - 1));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_slider.Changed += OnIndexChanged;
        m_prevButton.SetClickCallback(OnPrevClicked);
        m_nextButton.SetClickCallback(OnNextClicked);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_slider.Changed -= OnIndexChanged;
        m_prevButton.SetClickCallback(null);
        m_nextButton.SetClickCallback(null);
    }

    bool Step(int by)
    {
        m_slider.Value += by;
        return true;
    }

    void OnIndexChanged(float index) => OnValueChanged?.Invoke((int)index, GetCurrentValue());
}
