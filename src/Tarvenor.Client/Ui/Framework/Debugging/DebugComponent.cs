using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>Shows the debug window and failed asserts on its canvas. While one of them is open, it keeps clicks from the game below.</summary>
public sealed class DebugComponent : UiView
{
    static int s_uiInputCounter;
    static SceneObject? s_inputSystem;

    readonly List<DebugCategory> m_categories = [];
    SceneObject? m_window, m_assert;

    static DebugComponent() => Statics.OnReset(ResetUIInputCounter);

    [Inject] public Binder InjectionBinder { get; set; }

    /// <summary>For tools that bring their own input: each `false` blocks all input of the interface, until a `true` takes it back.</summary>
    public static void EnableUIInput(bool enable)
    {
        s_uiInputCounter += enable ? -1 : 1;
        if (!s_inputSystem.Exists()) s_inputSystem = Life.FindActive("UIEventSystem");
        s_inputSystem?.SetActive(s_uiInputCounter == 0);
    }

    /// <summary>A logout builds a new event system, for which the old blocks do not hold.</summary>
    public static void ResetUIInputCounter()
    {
        s_uiInputCounter = 0;
        s_inputSystem = null;
    }

    protected override void OnFrame()
    {
        if (m_window.Exists())
        {
            if (DebugUiControlHandler.CanCloseDebugUi()) Life.Destroy(m_window);
        }
        else if (DebugUiControlHandler.CanOpenDebugUi()) OpenWindow();
        if (!m_assert.Exists() && DebugAssert.TakeFailure() is { } text) ShowAssert(text);
    }

    void OpenWindow()
    {
        if (m_categories.Count == 0)
        {
            AddCategory(new DebugCategoryCheats());
            AddCategory(new DebugCategoryTutorial());
        }
        var window = m_window = SceneObject.Box("Debug window");
        var content = window.QuestionPanel("Developer", closable: false).Content;
        foreach (var category in m_categories)
        {
            content.Section(category.Name);
            category.Build(content);
        }
        AddClosingButton(content, "Close", window);
        // The message boxes must stay in front: a command may ask a question or be refused.
        if (MessageBox is { } boxes && boxes.Transform.Parent == Transform) window.Transform.SiblingIndex = boxes.Transform.SiblingIndex;
    }

    void AddCategory(DebugCategory category)
    {
        InjectionBinder.Inject(category);
        m_categories.Add(category);
    }

    void ShowAssert(string text)
    {
        var box = m_assert = SceneObject.Box("Assert");
        var content = box.QuestionPanel("ASSERT", closable: false).Content;
        content.Lines(text, Theme.Body, most: 12).RichText = false;
        AddClosingButton(content, "Ok", box);
        AddClosingButton(content, "Ignore", box).Clicked += () => DebugAssert.Ignore(text);
    }

    static Button AddClosingButton(SceneObject content, string caption, SceneObject window)
    {
        var button = (Button)content.Button(ButtonKind.LightBlue, caption).Control;
        button.Clicked += () => Life.Destroy(window);
        return button;
    }
}
