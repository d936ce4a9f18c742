namespace Tarvenor.Ui.Framework.Kit;

/// The look of a list entry that can be selected or locked.
public interface IEntryLook
{
    bool Chosen { get; set; }
    bool Closed { get; set; }
}
