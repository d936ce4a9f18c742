namespace Tarvenor.Gallery.Samples;

/// One feature's share of the sample player's state. `SampleContext` finds all classes that implement this interface.
interface ISampleData
{
    /// Replaces services by their offline doubles with `Binder.Substitute`, so that orders work in a preview.
    void BindDoubles(Binder binder) { }

    /// Clock, definitions and the player's own record are set already; other features' samples may not be.
    void Fill(Binder binder, long now);
}
