namespace Tarvenor.Ui.Framework.Kit;

/// A part that stands in lists, where one can be chosen and some cannot be had.
public interface IEntryLook
{
    bool Chosen { get; set; }
    bool Closed { get; set; }
}
