using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A row, tile or tab of a list. It is reused for other data, so the code that fills it must set everything that it shows.
/// An `IEntryLook` on the same object follows its state, and a button there selects it, unless another component has given it a task.</summary>
public class UiListEntry : UiServerDrivenView
{
    static readonly Vector3 s_alternatingBackgroundScaleVisible = Vector3.One;
    static readonly Vector3 s_alternatingBackgroundScaleInvisible = new(-1, 1, 1);

    /// <summary>A background on one side of its pivot. It is hidden by mirroring it out of the list's visible area.</summary>
    [Authored] public SceneObject? m_alternatingBackground;

    bool m_selected, m_disabled;
    int m_index = -1;

    public UiListBase List { get; set; }

    public bool Selected
    {
        get => m_selected;
        set
        {
            if (value == m_selected) return;
            m_selected = value;
            if (Get<IEntryLook>() is { } look) look.Chosen = value;
            OnSelectedStateChanged(value);
        }
    }

    /// <summary>A disabled entry ignores clicks.</summary>
    public bool Disabled
    {
        get => m_disabled;
        set
        {
            if (value == m_disabled) return;
            m_disabled = value;
            if (Get<IEntryLook>() is { } look) look.Closed = value;
            OnDisabledStateChanged(value);
        }
    }

    /// <summary>The index in the list, −1 for none. A pooled entry keeps its last index.</summary>
    public int Index
    {
        get => m_index;
        set
        {
            if (value == m_index) return;
            UpdateAlternatingBackground(value);
            int old = m_index;
            m_index = value;
            OnIndexChanged(old, value);
        }
    }

    public bool IsValid => m_index >= 0 && m_index < List.GetEntryCount();

    public bool OnClick(UiButton button)
    {
        if (m_disabled) return false;
        if (List.Exists()) List.OnClick(this, m_index);
        return true;
    }

    /// <summary>True for every other row, in a chessboard pattern if there are several columns.</summary>
    public static bool GetAlternatingBackgroundActivation(int index, int numColumns) => ((index / numColumns ^ index % numColumns) & 1) == 1;

    public void UpdateAlternatingBackground(int index)
    {
        if (!m_alternatingBackground.Exists()) return;
        int position = List.m_alternatingBackgroundStart == AlternatingBackgroundStart.FromBottom ? List.GetEntryCount() - index : index;
        SetBackgroundEnabled(GetAlternatingBackgroundActivation(position, List.m_numColumns));
    }

    public void SetBackgroundEnabled(bool enabled)
    {
        if (m_alternatingBackground.Exists())
            m_alternatingBackground!.Transform.LocalScale = enabled ? s_alternatingBackgroundScaleVisible : s_alternatingBackgroundScaleInvisible;
    }

    protected virtual void OnSelectedStateChanged(bool selected) { }
    protected virtual void OnDisabledStateChanged(bool disabled) { }

    protected virtual void OnIndexChanged(int old, int index)
    {
        if (index != -1) OnDataChanged();
    }

    /// <summary>Called when the entry's index has changed.</summary>
    protected virtual void OnDataChanged() { }

    protected override void OnWake()
    {
        base.OnWake();
        // Otherwise a clone of a selected row would look selected.
        if (Get<IEntryLook>() is { } look) (look.Chosen, look.Closed) = (m_selected, m_disabled);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (Get<UiButton>() is { HasClickCallback: false } button) button.SetClickCallback(OnClick);
    }
}
