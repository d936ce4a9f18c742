/*
 * Opens and closes a box through its animator and closes it on a click beside it, unless a derived
 * class overrides OnTapBeside. An override of OnWake must call the base method, which connects the
 * click catcher.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Base class for message boxes with special content.</summary>
public abstract class UiSpecialMessageBox : UiView
{
    [Authored] public UiOpenCloseAnimator m_openCloseAnimator;
    [Authored] public ClickCatcher m_clickCatcher;

    /// <summary>For messages that follow this box.</summary>
    protected UiMessageBoxManager Boxes => GetInParents<UiMessageBoxManager>()!;

    public virtual void Open() => m_openCloseAnimator.Open();
    public void Close() => m_openCloseAnimator.Close();

    protected virtual void OnTapBeside() => Close();

    protected override void OnWake()
    {
        base.OnWake();
        m_clickCatcher.OnClick += _ => OnTapBeside();
    }
}
