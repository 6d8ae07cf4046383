using Engine;

namespace Game;

/// <summary>Passes on whom its collider meets and leaves to the object that wants to know.</summary>
public sealed class UtilCollisionDetector : Component
{
    public SceneObject? _receiver;

    protected override void OnTriggerEnter(Collider other) => _Send(other, isTrigger: true, enters: true);
    protected override void OnTriggerExit(Collider other) => _Send(other, isTrigger: true, enters: false);
    protected override void OnCollisionEnter(Collider other) => _Send(other, isTrigger: false, enters: true);
    protected override void OnCollisionExit(Collider other) => _Send(other, isTrigger: false, enters: false);

    void _Send(Collider other, bool isTrigger, bool enters)
    {
        // To itself it would never end.
        if (_receiver.IsAlive() && _receiver != Object) Physics.Tell(_receiver, other, isTrigger, enters);
    }
}
