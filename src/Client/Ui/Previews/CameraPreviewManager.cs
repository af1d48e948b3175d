namespace Client;

/// <summary>Shows 3D models between the windows and their backdrops. Its camera is active only while there are models to show.</summary>
public sealed class CameraPreviewManager : SingletonMono<CameraPreviewManager>
{
    private SceneCamera? previewCamera;
    private InstantiateTask<SceneObject>? loading;
    private int modelCount;

    /// <summary>Creates the camera. Called once, when the program starts.</summary>
    public void Init()
    {
        if (AssetLoader.Instance.InstantiateSync("rig/preview", Transform) is not { } rig) return;
        previewCamera = rig.GetAll<SceneCamera>()[0];
        RefreshCameras();
    }

    /// <summary>Switches the camera of the models on or off. While it is on, the scene behind the windows is drawn without post effects.</summary>
    public void RefreshCameras()
    {
        var isUsed = modelCount > 0;
        CameraManager.Instance.SetPostProcessing(!isUsed);
        previewCamera.SetActive(isUsed);
        WindowManager.UIBackCamera.SetActive(isUsed);
    }

    /// <param name="unitId">Row of the unit.</param>
    /// <param name="player">Player whose outfit a hero wears; null for the usual one.</param>
    /// <param name="position">Position in the world of the interface.</param>
    /// <param name="rotation">Rotation of the model, which looks along its own z axis.</param>
    /// <param name="scale">Units of the interface's world for one metre of the model.</param>
    public SceneUnit? SpawnPreviewUnit(int unitId, PlayerData? player, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var unit = SceneUnitPoolManager.Instance.SpawnPreviewEntity(RandomUtil.NewUniqueId(), unitId, position, rotation, scale, player);
        if (unit is not null) ChangeCount(1);
        return unit;
    }

    public void DespawnPreviewUnit(int serverIdent)
    {
        ChangeCount(-1);
        SceneUnitPoolManager.Instance.Despawn(serverIdent);
    }

    /// <summary>Returns an object to which the model is added when it has loaded. Only one model loads at a time: a new call cancels the last load.</summary>
    public SceneObject SpawnPreviewObject(string address, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        ChangeCount(1);
        loading?.Cancel();
        var holder = new SceneObject(address, previewCamera?.Transform ?? Transform);
        holder.Transform.SetPose(position, rotation);
        holder.Transform.LocalScale = scale;
        loading = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, model =>
        {
            if (model is null) return;
            UIExtensions.InstantiateLocal(model, holder);
            holder.SetLayerBelow(Layers.Preview);
        });
        return holder;
    }

    public void DestroyPreviewObject(SceneObject holder)
    {
        ChangeCount(-1);
        loading?.Cancel();
        holder.Destroy();
    }

    /// <summary>Moves a model to the position of an element of the interface. The cameras of both stand at the same point, so nothing has to be converted.</summary>
    public static void PlaceAtPreviewDepth(Transform transform, Vector3 position) => transform.Position = position;

    private void ChangeCount(int change)
    {
        modelCount += change;
        RefreshCameras();
    }
}
