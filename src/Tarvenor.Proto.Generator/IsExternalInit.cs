namespace System.Runtime.CompilerServices;

/// <summary>Required by the compiler for records, but missing in the generator's target framework.</summary>
static class IsExternalInit;
