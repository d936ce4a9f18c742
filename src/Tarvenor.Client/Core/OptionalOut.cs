namespace Tarvenor.Core;

/// <summary>Takes a second answer from a method that gives one only to who wants it. It can be used again and again.</summary>
public sealed class OptionalOut<T>
{
    public T? Result { get; set; }
}
