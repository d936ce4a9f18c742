namespace Tarvenor.Benchmarks;

/// The dialogs of one feature whose opening is measured. All classes that implement this interface are found.
interface IOpenings
{
    IEnumerable<Opening> All { get; }
}
