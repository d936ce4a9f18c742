namespace Tarvenor.Benchmarks;

/// <summary>The dialogs of one feature whose opening is measured. All classes that implement this interface are found.</summary>
interface IOpenings
{
    IEnumerable<Opening> All { get; }
}
