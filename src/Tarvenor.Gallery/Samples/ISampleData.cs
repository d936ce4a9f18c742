namespace Tarvenor.Gallery.Samples;

/// <summary>One feature's share of the sample player's state. `SampleContext` finds all classes that implement this interface.</summary>
interface ISampleData
{
    /// <summary>Replaces services by their offline doubles with `Binder.Substitute`, so that orders work in a preview.</summary>
    void BindDoubles(Binder binder) { }

    /// <summary>Clock, definitions and the player's own record are set already; other features' samples may not be.</summary>
    void Fill(Binder binder, long now);
}
