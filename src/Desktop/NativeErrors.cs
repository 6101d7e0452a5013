using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tormalyn.Desktop;

/// <summary>Replaces the error handlers of Linux libraries, which print errors or even end the program.</summary>
static unsafe class NativeErrors
{
    /// <summary>Makes a library ignore its errors, if it is installed.</summary>
    /// <param name="setHandlerFunction">The library's function that sets its error handler.</param>
    public static void Ignore(string library, string setHandlerFunction)
    {
        if (!OperatingSystem.IsLinux()) return;
        if (!NativeLibrary.TryLoad(library, out nint handle)) return;
        if (!NativeLibrary.TryGetExport(handle, setHandlerFunction, out nint setHandler)) return;

        delegate* unmanaged[Cdecl]<int> ignoreError = &IgnoreError;
        ((delegate* unmanaged[Cdecl]<nint, nint>)setHandler)((nint)ignoreError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int IgnoreError() => 0;
}
