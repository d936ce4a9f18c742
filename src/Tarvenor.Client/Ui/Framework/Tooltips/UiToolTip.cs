/*
 * Fills, shows and places a single tooltip that is reused for each explanation. The `Open`
 * overloads end in the longest one, which sets the texts, swaps the extra content, starts the
 * animator and then calls `Place`. `Place` also remembers the object under the pointer and its
 * position, which `OnLateFrame` compares in later frames. Closing comes from there, from the touch
 * notifier or from a caller of `Close`.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Tooltips;

/// <summary>The tooltip beside the pointer. The next click closes it, and so does scrolling away what it explains.</summary>
public sealed class UiToolTip : UiBehaviour
{
    const string LOCA_PREFIX = "base.tooltips", LOCA_HEADLINE_POSTFIX = "_TITLE", LOCA_TEXT_POSTFIX = "_CONTENTS";
    const float ABOVE_POINTER = 24, FROM_EDGE = 16, MOVED = 1;

    [Authored] public UiOpenCloseAnimator m_openCloseAnimator;
    [Authored] public Text m_headline, m_text, m_footer;
    [Authored] public Image m_image;
    /// <summary>Holds what else belongs to the explanation.</summary>
    [Authored] public SceneObject m_contentLayoutGroup;
    [Authored] public TouchNotifier m_touchNotifier;
    [Authored] public float m_width;

    /// <summary>
    /// The content shown last, and the object that was under the pointer at opening.
    /// </summary>
    SceneObject? m_contentLayout, m_explained;
    Vector3 m_explainedAt;
    int m_openedInFrame;
    bool m_isAskedFor;

    /// <summary>A click has opened it, not the resting mouse.</summary>
    public bool IsAskedFor => m_isAskedFor && m_openCloseAnimator.IsOpen;

    /// <summary>
    /// One key yields both texts: "GOLD" is looked up as "GOLD_TITLE" and "GOLD_CONTENTS". They
    /// arrive localized, hence `localize: false`.
    /// </summary>
    public void Open(string key, Sprite? sprite = null, SceneObject? contentLayout = null) => Open(
        UiTextTools.Localize(LOCA_PREFIX, key + LOCA_HEADLINE_POSTFIX, useCache: false),
        UiTextTools.Localize(LOCA_PREFIX, key + LOCA_TEXT_POSTFIX, useCache: false), sprite, contentLayout, localize: false);

    public void Open(string title, string content, Sprite? sprite, SceneObject? contentLayout, bool localize) =>
        Open(title, content, "", sprite, contentLayout, localize);

    /// <summary>
    /// With `localize` the strings are keys, otherwise finished text. An empty content or footer
    /// hides its row, so pass "" and not null.
    /// </summary>
    public void Open(string title, string content, string footer, Sprite? sprite, SceneObject? contentLayout, bool localize)
    {
        m_headline.Value = TextOf(title, localize);
        m_text.SceneObject.SetActive(content.Length > 0);
        m_text.Value = TextOf(content, localize);
        m_footer.SceneObject.SetActive(footer.Length > 0);
        if (footer.Length > 0) m_footer.Value = TextOf(footer, localize);
        ShowContent(contentLayout);
        m_image.SceneObject.SetActive(sprite != null);
        if (sprite != null) m_image.Sprite = sprite;
        m_openedInFrame = Time.Frame;
        m_isAskedFor = Input.TouchCount > 0;
        m_openCloseAnimator.Open();
        Place(isWide: content.Length > 0 || footer.Length > 0 || contentLayout != null);
    }

    public void Close()
    {
        if (m_openCloseAnimator.IsOpen) m_openCloseAnimator.Close();
    }

    protected override void OnFirstFrame() => m_touchNotifier.OnClick += OnClick;

    protected override void OnLateFrame()
    {
        // Without an object under the pointer at opening there is nothing to watch, and movement
        // closes nothing.
        if (m_explained.OrNone() is { } explained && Vector3.Distance(explained.Transform.Position, m_explainedAt) > MOVED) Close();
    }

    /// <summary>A click on the button of a tooltip that the resting mouse has opened keeps it open.</summary>
    void OnClick()
    {
        // The click that opens an already active tip also reaches this handler in the same frame;
        // without the check it would close the tip at once.
        if (Time.Frame != m_openedInFrame) Close();
    }

    void ShowContent(SceneObject? content)
    {
        m_contentLayoutGroup.SetActive(content != null);
        if (content == null) return;
        // The old content is hidden before the new one is shown, so passing the same object again
        // leaves it active.
        m_contentLayout.SetSafeActive(false);
        m_contentLayout = content;
        if (content.Transform.Parent != m_contentLayoutGroup.Transform) content.Transform.ReparentAndReset(m_contentLayoutGroup.Transform, resetScale: true);
        content.SetActive(true);
    }

    /// <summary>Above the pointer, and wholly on the screen. A mere title takes only the width that it needs.</summary>
    void Place(bool isWide)
    {
        var rect = (RectTransform)m_openCloseAnimator.Transform;
        // The two gaps are the layout's left and right padding.
        rect.SetSize(rect.Size with { X = isWide ? m_width : m_headline.PreferredWidth + 2 * Theme.Gap });
        var pointer = Input.TouchCount > 0 ? Input.GetTouch(0).Position : Input.Mouse;
        m_explained = pointer is { } point ? EventSystem.FrontMost(point) : null;
        m_explainedAt = m_explained?.Transform.Position ?? default;
        if (pointer == null || rect.Outer is not { } screen || !Rects.ScreenToLocal(screen, pointer.Value, null, out var at)) return;
        // The height follows from the new texts and width, so the layout must be finished before
        // `rect.Size` is read below.
        Layouts.CompleteNow(rect);
        // The farthest the tip's middle may lie from the screen's middle. A screen 1080 high and a
        // tip 200 high give 440 - 16 = 424.
        var room = (screen.Size - rect.Size) / 2 - new Vector2(FROM_EDGE);
        var middle = at + new Vector2(0, ABOVE_POINTER + rect.Size.Y / 2);
        // Too little room above puts the tip below the pointer. With that room of 424 and the
        // pointer at 350, 350 + 24 + 100 = 474 is too high, so the middle becomes 350 - 24 - 100 =
        // 226.
        if (middle.Y > room.Y) middle.Y = at.Y - ABOVE_POINTER - rect.Size.Y / 2;
        rect.AnchoredPosition = Vector2.Clamp(middle, -room, room);
    }

    static string TextOf(string text, bool localize) => localize ? UiTextTools.Localize(text, useCache: false) : text;
}
